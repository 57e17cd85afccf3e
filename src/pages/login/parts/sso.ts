import { appConfig } from '@/config'
import { device } from '@/device'
import { useUser } from '@/store/user'
import { aesDecrypt } from '@/utils/cipher'
import { getDeviceId } from './signIn'

/** The session in the text that another system hands over; nothing when it can't be read. */
export function decrpToken(ssoToken: string): string | undefined {
  try {
    return JSON.parse(aesDecrypt(atob(ssoToken), appConfig.ssoAesKey)).token || undefined
  } catch {
    return
  }
}

/** Takes a session over; one that has no user leaves the present one in place. True when it is another user's. */
export async function takeOver(token: string): Promise<{ otherUser: boolean }> {
  const user = useUser()
  const before = { token: user.token, id: user.userInfo.id }
  const deviceId = getDeviceId()
  device.credentials.set('token', token)
  try {
    await user.getUserInfo()
  } catch (fault) {
    device.credentials.set('token', before.token)
    throw fault
  }
  const { userInfo } = user
  const otherUser = !!before.id && before.id !== userInfo.id
  if (otherUser) {
    user.LOGOUT()
    // The new session is bound to it by now.
    device.credentials.set('deviceId', deviceId)
    user.SET_USERINFO(userInfo)
  }
  user.signIn(token)
  return { otherUser }
}
