import { appConfig } from '@/config'
import { device } from '@/device'
import { begin } from '@/store/session'
import { useUser } from '@/store/user'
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

/** Takes a session over once it is known to have a user; until then the present one stays. True when it is the same user's. */
export async function takeOver(token: string): Promise<boolean> {
  // The session will belong to the first id that is shown with it: his own, which depends on who he is.
  const record = await useUser().recordOf(token, '')
  device.credentials.set('deviceId', deviceIdOf(record.loginName))
  return begin(token, record)
}
