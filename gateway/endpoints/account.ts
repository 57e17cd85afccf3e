import type { UserInfo } from '../../src/utils/replies'
import { now } from '../../src/utils/dates'
import { type Call, type Endpoints, Refusal } from '../call'
import { readSecret } from '../accounts/cipher'
import { forgetWrong, isPasswordOf, storedPassword } from '../accounts/passwords'
import { confirmLogin } from '../sites/qrlogin'
import { startSession } from '../accounts/sessions'
import { checkCode, sendCode, useProof } from '../accounts/smsCodes'

const getToken: Endpoints[string] = (body, { db, settings, device }) => {
  if (body.accessType === 'useDeviceFingerprint') {
    const { fingerprintDeviceId, brand, model } = body.deviceFingerprintAccess
    // Only a password proves who sits in front of a device; its last user may come back without one.
    const last = db.get('select person, forgotten from signindevice where device = ? order by rowid desc limit 1', fingerprintDeviceId)
    if (!device || !last || last.forgotten || fingerprintDeviceId !== device) throw new Refusal('用户中心提示：请先使用密码登录')
    return { token: startSession(db, last.person, device, brand, model) }
  }
  const { username, password, mobileBrand, mobileModel, fingerprintDeviceId } = body.userPasswordAccess
  const person = db.get('select id, password from humres where loginname = ? and isdelete = 0', username)
  if (!isPasswordOf(username, readSecret(password, settings.gateway.privateKey), person?.password) || !person)
    throw new Refusal('用户中心提示：用户名或密码错误')
  return { token: startSession(db, person.id, fingerprintDeviceId, mobileBrand, mobileModel) }
}

const ownerOf = ({ db }: Call, phone: string) =>
  db.get<{ id: string; loginName: string }>('select id, loginname as loginName from humres where tel2 = ? and isdelete = 0', phone)

/** Whoever signed in with the old one has to do so again, on a device that signs in by finger, too. */
function setPassword({ db }: Call, person: string, password: unknown): string {
  if (typeof password !== 'string' || !password) throw new Refusal('新密码不能为空')
  db.run('update humres set password = ? where id = ?', storedPassword(password), person)
  db.run("update session set ended = 'signedOut' where person = ? and ended = ''", person)
  db.run('update signindevice set forgotten = 1 where person = ?', person)
  const { loginname } = db.get('select loginname from humres where id = ?', person)!
  forgetWrong(loginname)
  return loginname
}

function requirePassword({ db, settings, user }: Call, secret: string) {
  const { password } = db.get('select password from humres where id = ?', user.id)!
  if (!isPasswordOf(user.loginname, readSecret(secret, settings.gateway.privateKey), password)) throw new Refusal('密码不正确')
}

const forgotten = ({ device }: Call) => {
  if (!device) throw new Refusal('无法识别当前设备')
  return { job: 'password' as const, device }
}

export const signIn: Endpoints = {
  getToken,
  getTokenTest: getToken,
  getTokenProd: getToken,
  getSmsCode2E: ({ phone }, call) => {
    const owner = ownerOf(call, phone)
    if (!owner) throw new Refusal('该手机号未绑定账号')
    // Strangers may use up the codes of a number: on a device where its owner has signed in he gets his own.
    const isOwn = call.db.get('select 1 from signindevice where person = ? and device = ?', owner.id, call.device)
    sendCode(forgotten(call), phone, isOwn && `${phone} ${call.device}`)
  },
  checkVerifyCodeToLogin2E: ({ phone, code }, call) => {
    const owner = ownerOf(call, phone)
    if (!owner) throw new Refusal('该手机号未绑定账号')
    checkCode(forgotten(call), phone, code, owner.id)
    return owner
  },
  /** The call names its account itself, so it counts only for the one whose code this device has just proved. */
  updatePassword2E: ({ userId, newPassword }, call) => {
    const [person, password] = [userId, newPassword].map(secret => readSecret(secret, call.settings.gateway.privateKey))
    if (!password) throw new Refusal('新密码不能为空')
    if (!useProof(forgotten(call), person!, password)) throw new Refusal('身份验证已失效，请重新获取验证码')
    return setPassword(call, person!, password)
  },
}

const changingPhone = ({ device, user }: Call) => ({ job: 'phone' as const, device, person: user.id })
/** Takes a phone number into the user's record, once its code was entered. */
export const provedPhone = (call: Call, phone: string) => useProof(changingPhone(call), phone, phone)

export const account: Endpoints = {
  getUserInfo: (_, { db, user }) => {
    const {
      password: _password,
      loginname,
      ...record
    } = db.get<Omit<UserInfo, 'loginName'> & { loginname: string; password: string }>('select * from v_person where id = ?', user.id)!
    return { ...record, loginName: loginname }
  },
  /** A phone gets the messages of its last user alone. */
  addUserClientId: ({ clientid = '', opsType = '' }, { db, user }) => {
    db.run("update humres set clientid = '' where clientid = ?", clientid)
    db.run('update humres set clientid = ?, opstype = ? where id = ?', clientid, opsType, user.id)
  },
  logout: ({ forgetDevice }, { db, token, device }) => {
    db.run("update session set ended = 'signedOut' where token = ?", token)
    if (forgetDevice) db.run('update signindevice set forgotten = 1 where device = ?', device)
  },
  confirmQrcodeLogin: (attempt, { user }) => confirmLogin(attempt, user),

  editPassword2E: ({ oldPassword, newPassword }, call) => {
    requirePassword(call, oldPassword)
    return setPassword(call, call.user.id, newPassword)
  },
  editPhoneGetCode: ({ phone, password }, call) => {
    requirePassword(call, password)
    if (!/^1\d{10}$/.test(phone)) throw new Refusal('手机号格式不正确')
    // A forgotten password is reset by phone number, so that a number stands for one account only.
    if (ownerOf(call, phone)) throw new Refusal('该手机号已绑定账号')
    sendCode(changingPhone(call), phone)
  },
  getVerifyCodeToEditPhone: ({ phone, code }, call) => checkCode(changingPhone(call), phone, code, phone),
  /** The current device first. */
  getHistoryDeviceInfo: (_, { db, user, device }) => {
    const devices = db.all<{ device: string; brand: string; model: string; created: string }>(
      `select device, brand, model, max(created) as created from signindevice
       where person = ? group by device order by device = ? desc, created desc`,
      user.id,
      device,
    )
    if (devices[0]?.device !== device) devices.unshift({ device, brand: '', model: '', created: now() })
    return devices.map(({ brand, model, created }) => ({ brand, model, createTime: created.slice(0, 16) }))
  },
}
