import { appConfig } from '@/config'
import { begin, receiveMessages, showDeviceId } from '@/store/session'
import { useUser } from '@/store/user'
import type { UserInfo } from '@/utils/replies'
import { aesDecrypt } from '@/utils/cipher'
import { deviceIdOf } from './signIn'

/** The session in the text that another system hands over; nothing when it can't be read. */
export function decrpToken(ssoToken: string): string | undefined {
  try {
    return JSON.parse(aesDecrypt(atob(ssoToken), appConfig.ssoAesKey)).token || undefined
  } catch {
    return
  }
}

/** Whose session it is. It will belong to the first device id that is shown with it, and which one that is depends on him. */
export const userOf = (token: string) => useUser().recordOf(token, '')

/** Takes a session over once it is known to have a user; until then the present one stays. True when it is the same user's. */
export async function takeOver(token: string, record?: UserInfo): Promise<boolean> {
  const user = record ?? (await userOf(token))
  showDeviceId(deviceIdOf(user.loginName))
  const isSame = begin(token, user)
  receiveMessages()
  return isSame
}
