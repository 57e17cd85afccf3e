import { appConfig } from '@/config'
import { begin } from '@/store/session'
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

/** Takes a session over once it is known to have a user; until then the present one stays. True when it is the same user's. */
export async function takeOver(token: string): Promise<boolean> {
  getDeviceId()
  return begin(token, await useUser().recordOf(token))
}
