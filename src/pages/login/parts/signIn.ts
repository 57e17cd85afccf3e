import { appConfig } from '@/config'
import { device } from '@/device'
import { randomId } from '@/device/random'
import { dialog, reLaunch } from '@/runtime'
import { state } from '@/runtime/stack'
import { accountOf } from '@/store/app'
import { begin, goOn, receiveMessages, showDeviceId } from '@/store/session'
import { type Account, useUser } from '@/store/user'
import { setPrivateKey } from '@/utils/cipher'
import { guid } from '@/utils/random'
import { api, request, type RequestFailed, withdrawFailure } from '@/utils/request'

export const tokenCall = appConfig.env === 'Test' ? api.getTokenTest : api.getTokenProd

/** The device's own id, random and made when there is none. Every call names it from then on. */
export function getDeviceId(): string {
  if (!device.credentials.get('deviceId')) device.credentials.set('deviceId', randomId())
  return device.credentials.get('deviceId')
}

/**
 * The id under which a user is signed in: the one that he had before, or a new one. The gateway signs in by finger
 * whoever last gave his password under an id, so each user has his own. It ends with the name that he signs in with.
 */
export function deviceIdOf(username: string): string {
  // After a change of his password the finger opens his account again once he has given the new one under its id.
  const known = (['fingerId', 'deviceId'] as const).map(name => device.credentials.get(name))
  return known.find(id => id && accountOf(id) === username) ?? `${randomId()}.${username}`
}

const tokenBody = (accessType: string, access: object) => ({
  accessType,
  timestamp: Date.now(),
  nonce: guid(),
  terminalType: 'APP',
  ...access,
})
export const tokenOptions = (deviceId: string) => ({ pathKey: 'userPath', showToast: false, token: '', deviceId }) as const

/** Asks for a session; nothing when there is none, of which the user has been told. */
async function askForToken(deviceId: string, body: object): Promise<string | undefined> {
  const reply = await request<{ token?: string } | null>(tokenCall, body, tokenOptions(deviceId)).catch((failure: RequestFailed) => {
    if (failure.status !== 401) return
    // The gateway takes no call that is minutes old: to try again would not help.
    withdrawFailure()
    void dialog({ message: '登录请求未被接受，请检查手机的日期和时间是否正确' })
  })
  if (!reply) return
  const token = reply.code === 200 && reply.data?.token
  if (!token) return void dialog({ message: (reply.message || reply.msg || '登录失败，请稍后重试').replace('用户中心提示：', '') })
  showDeviceId(deviceId)
  return token
}

export function passwordAccess({ username, password }: Account, fingerprintDeviceId: string) {
  const { brand: mobileBrand, model: mobileModel } = device.systemInfo()
  const { appId } = appConfig
  const access = { username, password: setPrivateKey(password), appId, mobileBrand, mobileModel, fingerprintDeviceId }
  return tokenBody('userPassword', { userPasswordAccess: access })
}

export function requestToken(account: Account): Promise<string | undefined> {
  const deviceId = deviceIdOf(account.username)
  return askForToken(deviceId, passwordAccess(account, deviceId))
}

/** The phone has recognised its user: the gateway knows from the device who he is. */
export async function requestTokenByDevice(): Promise<string | undefined> {
  const { brand, model } = device.systemInfo()
  const fingerprintDeviceId = device.credentials.get('fingerId')
  const access = { appId: appConfig.appId, fingerprintDeviceId, brand, model }
  return askForToken(fingerprintDeviceId, tokenBody('useDeviceFingerprint', { deviceFingerprintAccess: access }))
}

/** The session stands: its user goes on where he was, or the app starts anew with him. */
export async function afterLogin(token: string): Promise<void> {
  const record = await useUser()
    .recordOf(token)
    .catch(failure => {
      // Only his record tells whose pages wait. He can sign in again.
      if (state.aside.stack.length) throw failure
    })
  const isSame = begin(token, record ?? undefined)
  receiveMessages()
  if (!isSame || !goOn()) await reLaunch('/pages/index/index')
}
