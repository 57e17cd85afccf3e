import { expect, it, vi } from 'vitest'
import { dialog } from './dialogs'
import { FakeHistory } from './fakeHistory'
import { navigateTo, pressBack, start } from './pages'
import { state, topPage } from './stack'

const browser = new FakeHistory()
vi.stubGlobal('history', browser)
vi.spyOn(location, 'hash', 'get').mockImplementation(() => browser.shown)
vi.mock('./routes', () => ({
  async findPage(route: string) {
    if (route.endsWith('slow')) await new Promise(resolve => setTimeout(resolve, 50))
    return {}
  },
}))

/** The browser goes its steps one after another, each in its own time. */
const shows = (route: string, address: string) =>
  vi.waitFor(() => expect([state.stack.map(({ route }) => route), browser.shown]).toEqual([[route], address]))

it('finds its pages again after the app was loaded anew, but for those that were handed something in memory', async () => {
  const urls = ['/', '/pages/index/index', '/pages/list?type=1', '/pages/handed', '/pages/a', '/pages/handed']
  browser.entries = urls.map((url, position) => ({ state: { position, handed: url === '/pages/handed' }, url: `#${url}` }))
  browser.at = 5
  await start(address => address.replace(/^#\/$/, '/pages/index/index'))
  await shows('pages/a', '#/pages/a')
  browser.back()
  await shows('pages/list', '#/pages/list?type=1')
  pressBack()
  await shows('pages/index/index', '#/pages/index/index')

  await navigateTo('/pages/a', { secret: 1 })
  await vi.waitFor(() => expect(browser.state).toEqual({ position: 2, handed: true }))
})

const turn = () => new Promise(resolve => setTimeout(resolve))
const type = (url: string) => {
  browser.pushState(null, '', url)
  dispatchEvent(new Event('popstate'))
  return turn()
}

it('opens the address that is typed while the page of another one still loads', async () => {
  for (const url of ['#/pages/slow', '#/pages/b']) await type(url)
  await vi.waitFor(() =>
    expect([topPage()!.route, browser.shown, browser.state]).toEqual(['pages/b', '#/pages/b', { position: 4, handed: false }]),
  )
})

it('a question goes with the page that asked it, and is answered with no, when an address opens another one', async () => {
  const answer = dialog({ message: '确认退回?', cancel: true })
  await turn()
  await type('#/pages/c')
  expect([await answer, topPage()!.route]).toEqual([false, 'pages/c'])
})
