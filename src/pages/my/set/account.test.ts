import { flushPromises, mount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { makeServer } from '@gateway/server'
import { newAttempt } from '@gateway/sites/qrlogin'
import { readSettings } from '@gateway/../scripts/settings.mjs'
import { scriptPhone } from '@/device/scripted'
import { launch } from '@/launch'
import dutyRecord from '@/pages/flow/views/uf_leaderrecord'
import ResetPwdStepIII from '@/pages/login/resetPwdStepIII.vue'
import { afterLogin, requestToken } from '@/pages/login/parts/signIn'
import ScanCodeLogin from '@/pages/login/scanCodeLogin.vue'
import { navigateTo, thisPage } from '@/runtime'
import { allPages } from '@/runtime/stack'
import { useUser } from '@/store/user'
import { setPrivateKey } from '@/utils/common'
import { api, request } from '@/utils/request'
import ChangePwd from './changePwd.vue'
import EditPersonItem from './editPersonItem.vue'
import MySetting from './mySetting.vue'
import ResetPhoneStepII from './resetPhoneStepII.vue'

vi.mock('@/pages/routes', () => ({ loadPage: async () => ({ render: () => null }) }))
const said = vi.hoisted(() => [] as string[])
vi.mock('@/runtime/dialogs', async original => ({ ...(await original<object>()), toast: (words: string) => (said.push(words), () => {}) }))

const { db, close } = makeBackend(dutyRecord)
const { app: gateway } = makeServer(db, readSettings('8080'))
afterAll(close)
let sms = ''
vi.spyOn(console, 'log').mockImplementation((text: string) => (sms = /验证码 (\d{6})/.exec(text)?.[1] ?? sms))

/** The call whose next answer gets lost, once it was carried out. */
let lost: string
let allowsMessages: boolean
beforeEach(async () => {
  lost = ''
  allowsMessages = true
  localStorage.clear()
  setActivePinia(createPinia())
  const fetch = async (url: string, init?: RequestInit) => {
    const reply = await gateway.request(new URL(url, 'http://localhost').pathname, init)
    if (!lost || !url.endsWith(lost)) return reply
    lost = ''
    throw new TypeError('no reply')
  }
  scriptPhone({
    fetch,
    pushClientId: async () => (allowsMessages ? 'this-phone' : ''),
    notificationsAllowed: async () => allowsMessages,
    openNotificationSettings: async () => void (allowsMessages = true),
  })
  await launch()
})

const person = (loginname: string) => db.get('select * from humres where loginname = ?', loginname)!
const signIn = async (username: string) => afterLogin((await requestToken({ username, password: 'demo1234' }))!)
async function open(component: object, query = {}, data = {}) {
  const page = (await navigateTo(`/pages/test?${new URLSearchParams(query)}`, data))!
  return { page, view: mount(component, { global: { provide: { [thisPage as symbol]: page } } }) }
}
/** Whether the user reads these words, though the answer to the call was lost. */
async function reads(words: string, call: string, send: () => unknown) {
  said.length = 0
  lost = call
  await send()
  await vi.waitFor(() => expect(said).toContain(words))
}

it('the app itself finds out what became of a change without an answer', async () => {
  await signIn('demo')
  const mail = await open(EditPersonItem, { key: 'email' }, { value: '' })
  // This Enter only ends a word of a Chinese keyboard.
  await mail.view.get('input').trigger('keydown', { key: 'Enter', isComposing: true })
  expect(said).toEqual([])
  await mail.view.get('input').setValue('zhou@yunqiao.example')
  await reads('修改成功', 'modifyHumresBasicInfo', () => mail.page.buttons[0]!.tap())

  const mobile = '13912345678'
  await request(api.editPhoneGetCode, { phone: mobile, password: setPrivateKey('demo1234') })
  const phone = await open(ResetPhoneStepII, {}, { mobile })
  await reads('修改成功', 'modifyHumresBasicInfo', () => phone.view.get('input').setValue(sms))
  expect(useUser().userInfo).toMatchObject({ tel2: mobile, email: 'zhou@yunqiao.example' })

  const { attempt } = newAttempt('crm')
  const confirmation = await open(ScanCodeLogin, { ...attempt, expireAt: '2099-01-01 00:00:00' })
  lost = 'confirmQrcodeLogin'
  await confirmation.view.get('.action-button').trigger('click')
  await vi.waitFor(() => expect(allPages()).not.toContain(confirmation.page))

  const password = await open(ChangePwd)
  const words = ['demo1234', 'newer5678', 'newer5678']
  for (const [n, field] of password.view.findAll('input').entries()) await field.setValue(words[n])
  await reads('密码重置成功，请重新登录', 'editPassword2E', () => password.view.get('.action-button').trigger('click'))
})

it('the same for a forgotten password', async () => {
  const { id, tel2 } = person('clerk')
  await signIn('clerk')
  await request(api.getSmsCode2E, { phone: tel2 })
  await request(api.checkVerifyCodeToLogin2E, { phone: tel2, code: sms })
  const { view } = await open(ResetPwdStepIII, {}, { loginName: 'clerk', userId: id })
  await view.findAll('input').at(-1)!.setValue('newer5678')
  await reads('密码重置成功，请重新登录', 'updatePassword2E', () => view.get('.action-button').trigger('click'))
  expect(await requestToken({ username: 'clerk', password: 'newer5678' })).toBeTruthy()
})

it('whoever allows messages after signing in gets them, and so does he whose call was lost', async () => {
  const { loginname } = db.get('select loginname from humres where loginname = objno')!
  allowsMessages = false
  await signIn(loginname)
  const { view } = await open(MySetting)
  await vi.waitFor(() => expect(view.get('[role=switch]').attributes('aria-checked')).toBe('false'))
  await view.get('[role=switch]').trigger('click')
  const known = () => vi.waitFor(() => expect(person(loginname).clientid).toBe('this-phone'))
  await known()

  lost = 'addUserClientId'
  await signIn(loginname)
  await flushPromises()
  db.run("update humres set clientid = ''")
  setActivePinia(createPinia())
  await launch()
  await known()
})
