import { expect, it, vi } from 'vitest'
import { FakeHistory } from './fakeHistory'
import { navigateTo, pressBack, start } from './pages'
import { state } from './stack'

const browser = new FakeHistory()
vi.stubGlobal('history', browser)
vi.spyOn(location, 'hash', 'get').mockImplementation(() => browser.shown)
vi.mock('./routes', () => ({ findPage: async () => ({}) }))

const settle = () => new Promise(resolve => setTimeout(resolve, 30))
const shown = () => [state.stack.map(({ route }) => route), browser.shown]

it('finds its pages again after the app was loaded anew, but for those that were handed something in memory', async () => {
  const urls = ['/', '/pages/index/index', '/pages/list?type=1', '/pages/handed', '/pages/a', '/pages/handed']
  browser.entries = urls.map((url, position) => ({ state: { position, handed: url === '/pages/handed' }, url: `#${url}` }))
  browser.at = 5
  await start(address => address.replace(/^#\/$/, '/pages/index/index'))
  await settle()
  expect(shown()).toEqual([['pages/a'], '#/pages/a'])
  browser.back()
  await settle()
  expect(shown()).toEqual([['pages/list'], '#/pages/list?type=1'])
  pressBack()
  await settle()
  expect(shown()).toEqual([['pages/index/index'], '#/pages/index/index'])

  await navigateTo('/pages/a', { secret: 1 })
  await settle()
  expect(browser.state).toEqual({ position: 2, handed: true })
})
