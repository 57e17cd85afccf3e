import { mount } from '@vue/test-utils'
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { defineComponent, h } from 'vue'
import { dialog } from './dialogs'
import { answer, notify, onNotice, openFor } from './events'
import { FakeHistory } from './fakeHistory'
import { onBackPress, onHide, onShow, onUnload, usePage } from './page'
import { closePage, navigateBack, navigateTo, pressBack, redirectTo, reLaunch, start, switchTab } from './pages'
import PageHost from '@/components/frame/PageHost.vue'
import { state, topPage } from './stack'

const browser = new FakeHistory()

const log: string[] = []
let keeps = false
const page = defineComponent(() => {
  const { route, id } = usePage()
  const name = `${route}${id}`
  onShow(() => log.push(`show ${name}`))
  onHide(() => log.push(`hide ${name}`))
  onUnload(() => log.push(`unload ${name}`))
  onBackPress(() => keeps)
  onNotice('flowSubSuccess', ({ requestid }) => log.push(`${name} hears of ${requestid}`))
  return () => h('p', name)
})
const { tellLost, waitingBox } = vi.hoisted(() => ({ tellLost: vi.fn(), waitingBox: { show: vi.fn(), hide: vi.fn() } }))
vi.mock('./lost', () => ({ tellLost }))
vi.mock('./dialogs', async original => ({ ...(await original<object>()), waitingBox }))
vi.mock('./routes', () => ({
  async findPage(route: string) {
    if (/slow|workArea/.test(route)) await settle()
    if (route.endsWith('stuck')) return new Promise(() => {})
    if (route.endsWith('lost')) throw new TypeError('Load failed')
    if (route.startsWith('pages/')) return page
  },
}))

/** Several turns, since the browser's steps follow each other; time alone would not do on a busy machine. */
async function settle() {
  for (let turn = 0; turn < 10; turn++) await new Promise(resolve => setTimeout(resolve))
}
const stack = () => state.stack.map(({ route }) => route.replace('pages/', ''))

beforeAll(async () => {
  vi.stubGlobal('history', browser)
  const app = defineComponent(() => () => [...new Set([...state.tabs, ...state.stack])].map(page => h(PageHost, { page, key: page.id })))
  mount(app)
  await start(() => '/pages/index/index')
})
beforeEach(async () => {
  keeps = false
  await reLaunch('/pages/index/index')
  await settle()
  log.length = 0
})

it('keeps the same page twice, each with its own state, and closes several at once', async () => {
  const [first, second] = [await navigateTo('/pages/a?x=1'), await navigateTo('/pages/a?x=2')]
  expect([first!.query.x, second!.query.x, stack()]).toEqual(['1', '2', ['index/index', 'a', 'a']])
  await settle()
  expect(browser.shown).toBe('#/pages/a?x=2')
  navigateBack(2)
  await settle()
  expect([stack(), browser.shown]).toEqual([['index/index'], '#/pages/index/index'])
  expect(log.filter(entry => entry.startsWith('unload'))).toHaveLength(2)
})

it('goes back with the key, unless the page on top keeps it', async () => {
  await navigateTo('/pages/a')
  await settle()
  keeps = true
  browser.back()
  await settle()
  expect([stack(), browser.shown]).toEqual([['index/index', 'a'], '#/pages/a'])
  keeps = false
  browser.back()
  await settle()
  expect([stack(), browser.shown]).toEqual([['index/index'], '#/pages/index/index'])
})

it('opens the home tab when the only page is left', async () => {
  await reLaunch('/pages/a')
  await settle()
  browser.back()
  await settle()
  expect(stack()).toEqual(['index/index'])
})

it('fails for a page that does not exist and stays where it is', async () => {
  await expect(navigateTo('/nowhere')).rejects.toThrow('nowhere')
  expect(stack()).toEqual(['index/index'])
})

it('closes a page that has others above it, and leaves those', async () => {
  const below = await navigateTo('/pages/a')
  await navigateTo('/pages/b')
  closePage(below!)
  await settle()
  expect([stack(), browser.shown]).toEqual([['index/index', 'b'], '#/pages/b'])
  browser.back()
  await settle()
  expect(stack()).toEqual(['index/index'])
})

it('closes the steps that led to a page with it, and nothing in its place when it has gone', async () => {
  await navigateTo('/pages/a')
  await navigateTo('/pages/stepI')
  const last = await navigateTo('/pages/stepII')
  await navigateTo('/pages/b')
  for (let n = 0; n < 2; n++) closePage(last!, 2)
  await settle()
  expect(stack()).toEqual(['index/index', 'a', 'b'])
})

it('replaces the page on top, and lets tabs live on', async () => {
  await navigateTo('/pages/a')
  await redirectTo('/pages/b')
  expect(stack()).toEqual(['index/index', 'b'])
  const contacts = await switchTab('/pages/mailList/mailList')
  await switchTab('/pages/index/index')
  expect([await switchTab('/pages/mailList/mailList'), stack()]).toEqual([contacts, ['mailList/mailList']])
})

it('gives a result to the page that asked, and nothing when the page closes without one', async () => {
  const outer = openFor('searchPageWord', '/pages/search')
  await settle()
  const inner = openFor('searchPageWord', '/pages/search')
  await settle()
  answer('searchPageWord', 'inner')
  pressBack()
  expect(await inner).toBe('inner')
  pressBack()
  expect(await outer).toBeUndefined()
})

it('opens nothing for a page that was left while the next one was loading', async () => {
  await navigateTo('/pages/a')
  const asked = openFor('searchPageWord', '/pages/slow')
  navigateBack()
  expect(await asked).toBeUndefined()
  expect(stack()).toEqual(['index/index'])
})

const workbench = '/pages/workArea/workArea'
const home = '/pages/index/index'
it.each<[string, (() => Promise<unknown>)[], string[]]>([
  ['a tab, then the one that shows', [() => switchTab(workbench), () => switchTab(home)], ['index/index']],
  ['a tab, then a page', [() => switchTab(workbench), () => navigateTo('/pages/a')], ['index/index', 'a']],
  ['a page, then the tab that shows', [() => navigateTo('/pages/slow'), () => switchTab(home)], ['index/index']],
  ['two pages', [() => navigateTo('/pages/slow'), () => navigateTo('/pages/a')], ['index/index', 'a']],
  ['one page twice', [() => navigateTo('/pages/slow'), () => navigateTo('/pages/slow')], ['index/index', 'slow']],
  ['a page, another, the first again', ['slow', 'a', 'slow'].map(name => () => navigateTo(`/pages/${name}`)), ['index/index', 'slow']],
  ['a replacement, then a page', [() => redirectTo('/pages/slow'), () => navigateTo('/pages/a')], ['index/index', 'a']],
  ['a page that is missing, then another', [() => navigateTo('/slow'), () => navigateTo('/pages/a')], ['index/index', 'a']],
  ['two new starts', [() => reLaunch('/pages/slow'), () => reLaunch('/pages/a')], ['a']],
  ['no tap holds up a new start', [() => reLaunch('/pages/slow'), () => navigateTo('/pages/a')], ['slow']],
  ['no tab opens after a new start', [() => reLaunch('/pages/login'), () => switchTab(workbench)], ['login']],
])('the last tap wins while pages load: %s', async (_, taps, ends) => {
  await Promise.all(taps.map(tap => tap()))
  expect(stack()).toEqual(ends)
})

it('shows that a page is on its way until another is asked for, however slowly it comes, and tells when it is lost', async () => {
  vi.useFakeTimers()
  vi.clearAllMocks()
  const waits = () => waitingBox.show.mock.calls.length - waitingBox.hide.mock.calls.length
  const open = async (url: string, time: number) => {
    void navigateTo(url).catch(() => {})
    await vi.advanceTimersByTimeAsync(time)
    return [waits(), tellLost.mock.calls.length]
  }
  expect(await open('/pages/stuck', 500)).toEqual([0, 0])
  expect(await open('/pages/stuck', 1000)).toEqual([1, 0])
  expect(await open('/pages/a', 0)).toEqual([0, 0])
  expect(await open('/pages/stuck', 31_000)).toEqual([1, 0])
  expect(await open('/pages/lost', 0)).toEqual([0, 1])
  vi.useRealTimers()
})

it('leaves nothing of the former pages over a new start', async () => {
  const asked = [dialog({ message: '确认删除?', cancel: true }), dialog({ message: '删除了' })]
  await settle()
  await reLaunch('/pages/login')
  expect(await Promise.all(asked)).toEqual([false, false])
})

it('tells hidden pages too, and none that ended', async () => {
  await navigateTo('/pages/a')
  await navigateTo('/pages/b')
  await settle()
  navigateBack()
  await settle()
  log.length = 0
  notify('flowSubSuccess', { requestid: 'r' })
  expect(log.map(entry => entry.replace(/\d+/, ''))).toEqual(['pages/index/index hears of r', 'pages/a hears of r'])
  expect(topPage()!.route).toBe('pages/a')
})
