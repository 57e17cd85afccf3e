import { expect, it, vi } from 'vitest'
import { FakeHistory } from './fakeHistory'
import { navigateTo, pressBack, start } from './pages'
import { state } from './stack'

const browser = new FakeHistory()
vi.stubGlobal('history', browser)
vi.spyOn(location, 'hash', 'get').mockImplementation(() => browser.shown)
vi.mock('./routes', () => ({ findPage: async () => ({}) }))

/** The browser goes its steps one after another, each in its own time. */
const shows = (route: string, address: string) =>
  vi.waitFor(() => expect([state.stack.map(({ route }) => route), browser.shown]).toEqual([[route], address]), 10_000)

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
  await vi.waitFor(() => expect(browser.state).toEqual({ position: 2, handed: true }), 10_000)
})
