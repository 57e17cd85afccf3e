import { generateKeyPairSync, publicEncrypt, constants } from 'node:crypto'
import { beforeEach, expect, test, vi } from 'vitest'
import type { Call, Endpoints } from '../call'
import { Database } from '../database'
import { confirmLogin, newAttempt } from '../sites/qrlogin'
import { findUser, sessionTables, takeAccounts } from '../accounts/sessions'
import { makeCompany } from '../tables/company'
import { account, signIn as open } from './account'
import { profile } from './profile'

const { publicKey, privateKey } = generateKeyPairSync('rsa', {
  modulusLength: 1024,
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
})
const secret = (text: string) =>
  publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(text)).toString('base64')

const made = new Database()
made.define(sessionTables)
makeCompany(made)
const endpoints: Endpoints = { ...open, ...account, ...profile }
let sms = ''
vi.spyOn(console, 'log').mockImplementation((text: string) => (sms = /验证码 (\d{6})/.exec(text)?.[1] ?? sms))

const person = (loginname: string) => made.get('select * from humres where loginname = ?', loginname)!
const on = (device: string, loginname = 'demo') =>
  ({ db: made, device, settings: { gateway: { privateKey } }, user: person(loginname) }) as unknown as Call
const call = (name: string, body: object, as = on('phone')): any => endpoints[name]!(body, as)
const signIn = (password: string, device = 'phone', db = made) => {
  const userPasswordAccess = { username: 'demo', password: secret(password), fingerprintDeviceId: device }
  return call('getToken', { userPasswordAccess }, { ...on(device), db })
}

const demo = person('demo')
const reset = (userId: string, device = 'phone', newPassword = 'new') =>
  call('updatePassword2E', { userId: secret(userId), newPassword: secret(newPassword) }, on(device))

beforeEach(() => {
  made.run('update humres set password = ?, tel2 = ? where id = ?', demo.password, demo.tel2, demo.id)
})

test('a forgotten password is set once, for the account and the device that entered the code', () => {
  const prove = () => {
    call('getSmsCode2E', { phone: demo.tel2 })
    return call('checkVerifyCodeToLogin2E', { phone: demo.tel2, code: sms })
  }
  expect(() => reset(demo.id)).toThrow('身份验证已失效')
  expect(prove()).toEqual({ loginName: 'demo', id: demo.id })
  expect(() => reset(person('clerk').id)).toThrow('身份验证已失效')
  expect(() => reset(demo.id, 'another')).toThrow('身份验证已失效')
  // The same comes again when its answer was lost.
  for (let n = 0; n < 2; n++) expect(reset(demo.id)).toBe('demo')
  expect(() => reset(demo.id, 'phone', 'newer')).toThrow('身份验证已失效')
  expect(signIn('new').token).toBeTruthy()
})

test('a code ends with its use, with too many guesses and with time', () => {
  vi.useFakeTimers()
  const send = () => call('getSmsCode2E', { phone: demo.tel2 })
  const check = (code = sms, device = 'phone') => call('checkVerifyCodeToLogin2E', { phone: demo.tel2, code }, on(device))
  const wrong = () => (sms === '000000' ? '000001' : '000000')

  send()
  expect(() => check(sms, 'another')).toThrow('验证码已失效')
  check()
  expect(() => check()).toThrow('验证码已失效')
  send()
  for (let n = 0; n < 5; n++) expect(() => check(wrong())).toThrow('验证码不正确')
  expect(() => check()).toThrow('验证码已失效')
  send()
  vi.advanceTimersByTime(6 * 60_000)
  expect(() => check()).toThrow('验证码已失效')
  vi.useRealTimers()
})

test('a number gets few codes within an hour, but strangers use up none of those that its owner asks for on his own device', () => {
  vi.useFakeTimers()
  const { tel2: phone } = person('clerk')
  const ask = (device: string) => call('getSmsCode2E', { phone }, on(device))
  made.insert('signindevice', [{ person: person('clerk').id, device: 'own' }])
  for (let n = 0; n < 5; n++) ask(`stranger ${n}`)
  for (const device of ['stranger 0', 'another']) expect(() => ask(device)).toThrow('获取验证码次数过多')
  ask('own')
  call('checkVerifyCodeToLogin2E', { phone, code: sms }, on('own'))
  expect(() => ask('another')).toThrow('获取验证码次数过多')

  // Asking in vain doesn't make the pause longer.
  vi.advanceTimersByTime(40 * 60_000)
  expect(() => ask('another')).toThrow('获取验证码次数过多')
  vi.advanceTimersByTime(21 * 60_000)
  ask('another')

  const number = '15400000009'
  const change = () => call('editPhoneGetCode', { phone: number, password: secret('demo1234') })
  for (let n = 0; n < 5; n++) change()
  expect(change).toThrow('获取验证码次数过多')
  // Whoever enters one is through.
  call('getVerifyCodeToEditPhone', { phone: number, code: sms })
  change()
  vi.useRealTimers()
})

test('a phone number changes only after its own code', () => {
  const number = '15400000001'
  const change = (tel2: string) => call('modifyHumresBasicInfo', { tel2 })
  const ask = (phone: string, password = 'demo1234') => call('editPhoneGetCode', { phone, password: secret(password) })

  expect(() => ask(number, 'wrong')).toThrow('密码不正确')
  expect(() => ask(person('clerk').tel2)).toThrow('已绑定')
  ask(number)
  expect(() => change(number)).toThrow('请先验证')
  call('getVerifyCodeToEditPhone', { phone: number, code: sms })
  expect(() => change('15400000002')).toThrow('请先验证')
  for (let n = 0; n < 2; n++) change(number)
  expect(person('demo').tel2).toBe(number)
  expect(() => change('15400000002')).toThrow('请先验证')
})

test('an account takes no password for a while after too many wrong ones, unless it gets a new one', () => {
  vi.useFakeTimers()
  const guess = () => {
    for (let n = 0; n < 10; n++) expect(() => signIn('guess')).toThrow('用户名或密码错误')
    expect(() => signIn('demo1234')).toThrow('密码错误次数过多')
  }
  guess()
  vi.advanceTimersByTime(11 * 60_000)
  expect(signIn('demo1234').token).toBeTruthy()
  guess()
  call('getSmsCode2E', { phone: demo.tel2 })
  call('checkVerifyCodeToLogin2E', { phone: demo.tel2, code: sms })
  reset(demo.id)
  expect(signIn('new').token).toBeTruthy()
  vi.useRealTimers()
})

test.each([
  [{ email: 'zhou@yunqiao.example' }, true],
  [{ email: 'zhou' }, false],
  [{ seclevel: '100' }, false],
  [{ email: 'a@b.c', loginname: 'root' }, false],
  [{ 'email = 1, seclevel': '100' }, false],
  [{ headerUrl: 'javascript:alert(1)' }, false],
])('the own record takes listed fields of the right form: %j', (fields, accepted) => {
  const before = person('demo')
  if (accepted) call('modifyHumresBasicInfo', fields)
  else expect(() => call('modifyHumresBasicInfo', fields)).toThrow()
  expect(person('demo')).toEqual(accepted ? { ...before, ...fields } : before)
})

test('a changed password needs the old one, and ends the session and what a device alone may do', () => {
  const { token } = signIn('demo1234')
  const session = { token, fingerprintDeviceId: 'phone', timestamp: 0, nonce: '', appId: '' }
  expect(() => call('editPassword2E', { oldPassword: secret('wrong'), newPassword: 'x' })).toThrow('密码不正确')
  expect(findUser(made, session).id).toBe(demo.id)
  expect(call('editPassword2E', { oldPassword: secret('demo1234'), newPassword: 'other' })).toBe('demo')
  expect(() => findUser(made, session)).toThrow()
  const byFingerprint = { accessType: 'useDeviceFingerprint', deviceFingerprintAccess: { fingerprintDeviceId: 'phone' } }
  expect(() => call('getToken', byFingerprint)).toThrow('请先使用密码登录')
  expect(() => signIn('demo1234')).toThrow('用户名或密码错误')
})

test('a fingerprint signs in the last user of a device, once he gave his password there and until he has it forgotten', () => {
  const byFingerprint = (device: string, claimed = device) =>
    call('getToken', { accessType: 'useDeviceFingerprint', deviceFingerprintAccess: { fingerprintDeviceId: claimed } }, on(device))
  expect(() => byFingerprint('new')).toThrow('请先使用密码登录')
  signIn('demo1234', 'known')
  expect(byFingerprint('known').token).toBeTruthy()
  expect(() => byFingerprint('new', 'known')).toThrow('请先使用密码登录')
  const signOut = (forgetDevice: boolean) => call('logout', { forgetDevice }, { ...on('known'), token: byFingerprint('known').token })
  signOut(false)
  signOut(true)
  expect(() => byFingerprint('known')).toThrow('请先使用密码登录')
  signIn('demo1234', 'known')
  expect(byFingerprint('known').token).toBeTruthy()
  signIn('demo1234', '')
  expect(() => byFingerprint('')).toThrow('请先使用密码登录')
})

test('the devices of an account, the current one first and each once', () => {
  made.run('delete from signindevice')
  for (const device of ['old', 'phone', 'old']) signIn('demo1234', device)
  expect(call('getHistoryDeviceInfo', {})).toHaveLength(2)
  expect(call('getHistoryDeviceInfo', {}, on('third'))).toHaveLength(3)
})

test('a desktop sign-in is confirmed for one person, as it was shown', () => {
  const { attempt } = newAttempt('crm')
  const user = person('demo') as any
  expect(() => confirmLogin({ ...attempt, code: 'erp' }, user)).toThrow('已失效')
  for (let n = 0; n < 2; n++) confirmLogin(attempt, user)
  expect(() => confirmLogin(attempt, person('clerk') as any)).toThrow('已失效')
})

test('whoever is signed in stays so when all other data are made anew', () => {
  call('editPassword2E', { oldPassword: secret('demo1234'), newPassword: 'changed' })
  const { token } = signIn('changed', 'kept')
  const next = new Database()
  next.define(sessionTables)
  makeCompany(next)
  takeAccounts(made, next)
  expect(findUser(next, { token, fingerprintDeviceId: 'kept', timestamp: 0, nonce: '', appId: '' }).loginname).toBe('demo')
  const byFingerprint = { accessType: 'useDeviceFingerprint', deviceFingerprintAccess: { fingerprintDeviceId: 'kept' } }
  expect(call('getToken', byFingerprint, { ...on('kept'), db: next }).token).toBeTruthy()
  expect(() => signIn('demo1234', 'kept', next)).toThrow('用户名或密码错误')
  expect(signIn('changed', 'kept', next).token).toBeTruthy()
})
