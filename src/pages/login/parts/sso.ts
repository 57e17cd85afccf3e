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

/** Takes a session over once it is known to have a user; until then the present one stays. True when it is another user's. */
export async function takeOver(token: string): Promise<{ otherUser: boolean }> {
  const user = useUser()
  const deviceId = getDeviceId()
  const record = await user.recordOf(token)
  const otherUser = !!user.userInfo.id && user.userInfo.id !== record.id
  if (otherUser) {
    user.LOGOUT()
    // The new session is bound to it by now.
    device.credentials.set('deviceId', deviceId)
  }
  user.signIn(token)
  user.userInfo = record
  return { otherUser }
}
