import { mount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { findPerson, startSession } from '@gateway/accounts/sessions'
import { makeServer } from '@gateway/server'
import { readSettings } from '@gateway/../scripts/settings.mjs'
import { device } from '@/device'
import { scriptPhone } from '@/device/scripted'
import dutyRecord from '@/pages/flow/views/uf_leaderrecord'
import { setRoutes } from '@/runtime/routes'
import { storage } from '@/runtime/storage'
import { useApp } from '@/store/app'
import { askToSignIn, signOut } from '@/store/session'
import { useUser } from '@/store/user'
import { api, request } from '@/utils/request'
import BiometricEntry from './parts/BiometricEntry.vue'
import { afterLogin, requestToken, requestTokenByDevice } from './parts/signIn'
import { takeOver } from './parts/sso'

const said = vi.hoisted(() => [] as string[])
vi.mock('@/runtime/dialogs', async original => ({
  ...(await original<object>()),
  dialog: async ({ message }: { message: string }) => void said.push(message),
  toast: (message: string) => {
    said.push(message)
    return () => {}
  },
}))

const { db, close } = makeBackend(dutyRecord)
const { app: gateway } = makeServer(db, readSettings('8080'))
afterAll(close)

const refuse = async () => new Response(JSON.stringify({ code: 500 }))
const lose = () => Promise.reject(new Error('offline'))
/** What calls of these names are answered in place of the gateway. */
let trouble: Record<string, () => Promise<Response>>
beforeEach(() => {
  said.length = 0
  trouble = {}
  localStorage.clear()
  setRoutes(async () => ({ render: () => null }))
  const fetch = async (url: string, init?: RequestInit) =>
    (trouble[url.split('/').at(-1)!] ?? (() => gateway.request(new URL(url, 'http://localhost').pathname, init)))()
  scriptPhone({ fetch, pushClientId: async () => 'this-phone' })
  setActivePinia(createPinia())
})

const name = () => useUser().userInfo.loginName
async function signIn(username: string) {
  await afterLogin((await requestToken({ username, password: 'demo1234' }))!)
  expect(name()).toBe(username)
}
const messagesFor = () => db.all("select loginname from humres where clientid = 'this-phone'").map(({ loginname }) => loginname)

it('a finger signs in whoever switched that on, whoever else has been signed in on the phone', async () => {
  await signIn('demo')
  useApp().isOpenAuth = true
  await signOut()
  await signIn('clerk')
  expect([useApp().isOpenAuth, useApp().isOwnAuth()]).toEqual([true, false])
  await signOut()
  expect(mount(BiometricEntry).text()).toMatch(/账号：demo$/)
  await afterLogin((await requestTokenByDevice())!)
  expect([name(), useApp().isOwnAuth()]).toEqual(['demo', true])
  // The phone's owner may use his password, too; a change of it holds the finger up until he has.
  db.run('update signindevice set forgotten = 1')
  expect(await requestTokenByDevice()).toBeUndefined()
  await signIn('demo')
  expect([useApp().isOwnAuth(), !!(await requestTokenByDevice())]).toEqual([true, true])
})

it('whoever came by single sign-on switches the finger on for himself', async () => {
  await signIn('demo')
  useUser().LOGOUT('is401')
  await takeOver(startSession(db, findPerson(db, 'loginname', 'clerk')!.id, ''))
  expect((await request(api.getNotifyNum, {})).code).toBe(200)
  useApp().isOpenAuth = true
  await signOut()
  // The gateway has to see his password once.
  expect(await requestTokenByDevice()).toBeUndefined()
  await signIn('clerk')
  await signOut()
  await afterLogin((await requestTokenByDevice())!)
  expect(name()).toBe('clerk')
})

it.each([
  ['a wrong password', undefined, '用户名或密码错误'],
  ['a refusal in the other field', async () => new Response(JSON.stringify({ code: 500, msg: '账号已停用', message: '' })), '账号已停用'],
  ['a refusal without words', refuse, '登录失败，请稍后重试'],
  ['a reply without a session', async () => new Response(JSON.stringify({ code: 200, data: null })), '登录失败，请稍后重试'],
  [
    'a phone whose clock is wrong',
    async () => new Response(JSON.stringify({}), { status: 401 }),
    '登录请求未被接受，请检查手机的日期和时间是否正确',
  ],
])('signing in says what is wrong with %s', async (_, answer, told) => {
  if (answer) trouble.getTokenProd = answer
  expect(await requestToken({ username: 'demo', password: 'wrong' })).toBeUndefined()
  expect(said.at(-1)).toBe(told)
})

it('signs in on a phone without room in its storage, and says so', async () => {
  const full = () => {
    throw new DOMException('full', 'QuotaExceededError')
  }
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: full, removeItem() {} })
  await signIn('demo')
  expect((await request(api.getNotifyNum, {})).code).toBe(200)
  expect(said).toEqual([expect.stringContaining('存储空间已满')])
  useUser().LOGOUT()
  vi.unstubAllGlobals()
})

it('a phone is one device of its user, however often he signs out', async () => {
  const counts = new Set<number>()
  for (let n = 0; n < 3; n++) {
    await signIn('demo')
    counts.add((await request(api.getHistoryDeviceInfo, {})).data.length)
    await signOut()
  }
  expect(counts.size).toBe(1)
})

it.each([
  ['the gateway forgot the device', {}, signOut, true],
  ['the gateway refused to', { logout: refuse }, signOut, false],
  ['there was no connection', { addUserClientId: lose, logout: lose }, signOut, false],
  ['the gateway has no push service', { addUserClientId: async () => new Response(JSON.stringify({}), { status: 404 }) }, signOut, true],
  ['the session expired', {}, askToSignIn, false],
] as const)('a browser, which keeps no secrets, keeps the device’s id only when %s', async (_, given, end, isKept) => {
  device.systemInfo = () => ({ platform: 'web', brand: '', model: '' })
  await signIn('demo')
  Object.assign(trouble, given)
  await end()
  expect([useUser().token, !!localStorage.getItem('deviceId')]).toEqual(['', isKept])
})

it('messages go to the phone for its present user alone', async () => {
  await signIn('demo')
  await vi.waitFor(() => expect(messagesFor()).toEqual(['demo']))
  await signOut()
  expect(messagesFor()).toEqual([])
  await signIn('demo')
  await vi.waitFor(() => expect(messagesFor()).toEqual(['demo']))
  useUser().LOGOUT('is401')
  await signIn('clerk')
  await vi.waitFor(() => expect(messagesFor()).toEqual(['clerk']))
})

it('messages of the former user stay away when somebody else comes by single sign-on', async () => {
  await signIn('demo')
  await vi.waitFor(() => expect(messagesFor()).toEqual(['demo']))
  await takeOver(startSession(db, findPerson(db, 'loginname', 'clerk')!.id, ''))
  await vi.waitFor(() => expect(messagesFor()).toEqual(['clerk']))
})

it('signing out needs no answer, and the next user none of its calls', async () => {
  await signIn('demo')
  let answer!: () => void
  trouble.addUserClientId = () => new Promise(resolve => (answer = () => resolve(new Response(JSON.stringify({ code: 200 })))))
  const told = signOut()
  expect([device.credentials.get('token'), storage.get('userInfo')]).toEqual(['', {}])
  trouble = {}
  await signIn('clerk')
  answer()
  await told
  expect((await request(api.getNotifyNum, {})).code).toBe(200)
})

it.each(['demo', 'clerk'])('after an expired session of demo, %s finds what is his', async next => {
  await signIn('demo')
  storage.set('searchHistory', ['离职补偿'])
  useUser().usedTool({ keyname: 'contractApprove' } as any)
  useApp().SET_DEFAULT_LOCATION({ latitude: 31 })
  useUser().LOGOUT('is401')
  await signIn(next)
  const { recentUseAppList } = useUser()
  const kept = [storage.get('searchHistory')?.length, recentUseAppList.length, useApp().defaultLocation.latitude]
  expect(kept).toEqual(next === 'demo' ? [1, 1, 31] : [undefined, 0, 39.910925])
})
