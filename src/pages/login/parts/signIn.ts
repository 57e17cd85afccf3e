import { appConfig } from '@/config'
import { device } from '@/device'
import { reLaunch, toast } from '@/runtime'
import { state } from '@/runtime/stack'
import { begin, goOn } from '@/store/session'
import { type Account, useUser } from '@/store/user'
import { alert, guid, setPrivateKey } from '@/utils/common'
import { wait } from '@/utils/later'
import { randomId } from '@/utils/random'
import { api, type Reply, request } from '@/utils/request'

const tokenCall = appConfig.env === 'Test' ? api.getTokenTest : api.getTokenProd

/** The device's own id, random and made when there is none. Every call names it from then on. */
export function getDeviceId(): string {
  if (!device.credentials.get('deviceId')) device.credentials.set('deviceId', randomId())
  return device.credentials.get('deviceId')
}

/** Asks for a session; nothing when there is none, of which the user has been told. */
async function askForToken(accessType: string, access: object): Promise<string | undefined> {
  const body = { accessType, timestamp: Date.now(), nonce: guid(), terminalType: 'APP', ...access }
  const reply = await request(tokenCall, body, { pathKey: 'userPath', showToast: false }).catch((): undefined | Reply => undefined)
  if (!reply) return
  if (reply.code === 200) return reply.data.token
  void alert((reply.message ?? reply.msg ?? '').replace('用户中心提示：', ''))
}

export async function requestToken({ username, password }: Account): Promise<string | undefined> {
  const { brand: mobileBrand, model: mobileModel } = device.systemInfo()
  const fingerprintDeviceId = getDeviceId()
  const { appId } = appConfig
  const access = { username, password: setPrivateKey(password), appId, mobileBrand, mobileModel, fingerprintDeviceId }
  return askForToken('userPassword', { userPasswordAccess: access })
}

/** The phone has recognised its user: the gateway knows from the device who he is. */
export async function requestTokenByDevice(): Promise<string | undefined> {
  const { brand, model } = device.systemInfo()
  const access = { appId: appConfig.appId, fingerprintDeviceId: getDeviceId(), brand, model }
  return askForToken('useDeviceFingerprint', { deviceFingerprintAccess: access })
}

/** The password has changed: once the user has read so, he signs in with the new one. */
export async function signInAgain(username: string, readingTime: number): Promise<void> {
  toast('密码重置成功，请重新登录')
  await useUser().SET_ACCOUNTINFO({ username, password: '' })
  await wait(readingTime)
  await reLaunch('/pages/login/login')
}

async function savePushClientId() {
  const clientid = await device.pushClientId()
  const opsType = device.systemInfo().platform === 'ios' ? '1' : '0'
  await request(api.addUserClientId, { clientid, opsType }, { showLoading: false })
}

/** The session stands: its user goes on where he was, or the app starts anew with him. */
export async function afterLogin(token: string): Promise<void> {
  const record = await useUser()
    .recordOf(token)
    .catch(failure => {
      // Only his record tells whose pages wait. He can sign in again.
      if (state.aside.stack.length) throw failure
    })
  if (!begin(token, record ?? undefined) || !goOn()) await reLaunch('/pages/index/index')
  void savePushClientId().catch(() => {})
}
