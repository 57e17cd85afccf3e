import { appConfig } from '@/config'
import { device } from '@/device'
import { begin } from '@/store/session'
import { useUser } from '@/store/user'
import { aesDecrypt } from '@/utils/cipher'
import { randomId } from '@/utils/random'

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
  const { credentials } = device
  // The session will be bound to the id that asks. That of the finger is its owner's alone.
  const present = credentials.get('deviceId')
  const deviceId = present && present !== credentials.get('fingerId') ? present : randomId()
  const record = await useUser().recordOf(token, deviceId)
  credentials.set('deviceId', deviceId)
  return begin(token, record)
}
