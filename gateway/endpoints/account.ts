import { type Endpoints, Refusal } from '../call'
import { readSecret } from '../cipher'
import { checkPassword } from '../passwords'
import { startSession } from '../sessions'

const getToken: Endpoints[string] = (body, { db, settings, device }) => {
  if (body.accessType === 'useDeviceFingerprint') {
    const { fingerprintDeviceId, brand, model } = body.deviceFingerprintAccess
    // Only a password proves who sits in front of a device; its last user may come back without one.
    const last = db.get('select person from signindevice where device = ? order by created desc limit 1', fingerprintDeviceId)
    if (!last || fingerprintDeviceId !== device) throw new Refusal('用户中心提示：请先使用密码登录')
    return { token: startSession(db, last.person, device, brand, model) }
  }
  const { username, password, mobileBrand, mobileModel, fingerprintDeviceId } = body.userPasswordAccess
  const person = db.get('select id, password from humres where loginname = ?', username)
  if (!person || !checkPassword(readSecret(password, settings.gateway.privateKey), person.password))
    throw new Refusal('用户中心提示：用户名或密码错误')
  return { token: startSession(db, person.id, fingerprintDeviceId, mobileBrand, mobileModel) }
}

export const signIn: Endpoints = { getToken, getTokenTest: getToken, getTokenProd: getToken }

export const account: Endpoints = {
  getUserInfo: (_, { db, user }) => {
    const { password: _password, loginname, ...record } = db.get('select * from v_person where id = ?', user.id)!
    return { ...record, loginName: loginname }
  },
  addUserClientId: ({ clientid, opsType }, { db, user }) => {
    db.run('update humres set clientid = ?, opstype = ? where id = ?', clientid ?? '', opsType ?? '', user.id)
  },
  logout: (_, { db, token }) => {
    db.run("update session set ended = 'signedOut' where token = ?", token)
  },
}
