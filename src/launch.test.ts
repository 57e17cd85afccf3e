import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it, test, vi } from 'vitest'
import { scriptPhone } from './device/scripted'
import { launch } from './launch'
import { storage, topPage } from './runtime'
import { useApp } from './store/app'
import { useFlow, whileDeciding } from './store/flow'
import { useUser } from './store/user'

const { onRelease } = vi.hoisted(() => ({ onRelease: vi.fn<(start: () => void) => void>() }))
vi.mock('./runtime/lost', () => ({ onRelease }))
vi.mock('./pages/routes', () => ({ loadPage: async () => ({}) }))

const blockScreenshots = vi.fn(async () => {})
const notify = vi.fn(async () => {})
const restart = vi.fn()
/** Starts the app on a phone whose gateway knows this configuration. */
async function start(configuration: object[] = []) {
  const fetch = async () => new Response(JSON.stringify({ code: 200, data: configuration }))
  const push = scriptPhone({ fetch, blockScreenshots, notify, restart })
  await launch()
  return push
}
const settled = () => new Promise(resolve => setTimeout(resolve))
const top = () => [topPage()!.route, topPage()!.query]

beforeEach(() => {
  localStorage.clear()
  location.hash = ''
  setActivePinia(createPinia())
  vi.clearAllMocks()
})

test.each([
  ['without a session', '', '', 'pages/login/login'],
  ['without a session, at an inner page', '', '#/pages/my/my', 'pages/login/login'],
  ['without a session, on the way to a new password', '', '#/pages/login/resetPwdStepI', 'pages/login/resetPwdStepI'],
  ['with a session', 'session', '', 'pages/index/index'],
  ['with a session, at an inner page', 'session', '#/pages/my/my', 'pages/my/my'],
  ['with a session, at the sign-in page', 'session', '#/pages/login/login', 'pages/index/index'],
])('where the app starts %s', async (_, token, hash, route) => {
  if (token) storage.set('token', token)
  location.hash = hash
  await start()
  expect(topPage()!.route).toBe(route)
})

it.each([
  ['0', 1],
  ['1', 0],
])('blocks screenshots when the server says so: %s', async (value, times) => {
  await start([{ keyname: 'screenshot', value }])
  await vi.waitFor(() => expect(useApp().globalCfg.screenshot).toBe(value))
  await settled()
  expect(blockScreenshots).toHaveBeenCalledTimes(times)
})

it('shows messages that arrive, and opens the ones that are tapped', async () => {
  storage.set('token', 'session')
  const push = await start()
  const payload = { messageType: '1', title: '通知', content: '放假安排' }
  push.receive({ type: 'receive', payload })
  push.receive({ type: 'receive', payload: 'text', content: '系统维护' })
  push.receive({ type: 'click', payload })
  expect(notify.mock.calls).toEqual([
    ['放假安排', '通知', payload],
    ['系统维护', undefined, 'text'],
  ])

  const before = top()
  push.tap({})
  await settled()
  expect(top()).toEqual(before)
  push.tap({ payload: 'text' })
  await vi.waitFor(() => expect(top()).toEqual(['pages/news/news', { messageType: '' }]))
  push.tap({ payload })
  await vi.waitFor(() => expect(top()).toEqual(['pages/news/news', { messageType: '1' }]))
})

it('the browser asks before a reload only while a decision is on its way', async () => {
  await start()
  const asks = () => window.onbeforeunload!(new Event('beforeunload'))
  let end!: (hasLeft: boolean) => void
  const decision = whileDeciding([{ requestid: '1', requestname: '付款' }], new Promise(resolve => (end = resolve)))
  const during = [useFlow().deciding.size, asks()]
  end(true)
  await decision
  expect([during, useFlow().deciding.size, asks()]).toEqual([[1, true], 0, undefined])
})

it('a new version that the user wants starts once his decision has ended', async () => {
  storage.set('token', 'session')
  await start()
  let end!: (hasLeft: boolean) => void
  void whileDeciding([{ requestid: '1', requestname: '付款' }], new Promise(resolve => (end = resolve)))
  onRelease.mock.lastCall![0]()
  await settled()
  document.querySelector<HTMLElement>('.van-dialog__confirm')!.click()
  await settled()
  expect(restart).not.toHaveBeenCalled()
  end(true)
  await vi.waitFor(() => expect(restart).toHaveBeenCalledTimes(1))
})

it('starts again for somebody who signed in by another tab while it started', async () => {
  storage.set('token', 'session')
  storage.set('userInfo', { id: 'demo' })
  const started = start()
  storage.set('token', 'next')
  storage.set('userInfo', { id: 'clerk' })
  await started
  expect(restart).toHaveBeenCalledTimes(1)
})

it('starts again where the browser brings its page back as it was, and somebody else has signed in meanwhile', async () => {
  storage.set('token', 'session')
  storage.set('userInfo', { id: 'demo' })
  await start()
  storage.set('token', 'next')
  storage.set('userInfo', { id: 'clerk' })
  dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }))
  expect(restart).toHaveBeenCalled()
})

it('keeps a remembered password in the phone’s secure storage alone', async () => {
  scriptPhone()
  const account = { username: 'demo', password: 'secret' }
  await useUser().SET_ACCOUNTINFO(account)
  setActivePinia(createPinia())
  expect(await useUser().accountInfo()).toEqual(account)
  const stored = JSON.stringify(localStorage)
  expect(stored).toContain(account.username)
  expect(stored).not.toContain(account.password)
  await useUser().SET_ACCOUNTINFO()
  expect(await useUser().accountInfo()).toBeUndefined()
})
