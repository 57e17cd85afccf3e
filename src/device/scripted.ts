import { browser } from './browser'
import { setDevice } from '.'
import type { Device, PushMessage } from './types'

/** A phone for tests, on which all is well but for what the script says. Gives the calls that make messages arrive and tap them. */
export function scriptPhone(script: Partial<Device> = {}) {
  const secrets = new Map<string, string>()
  const push: Record<'receive' | 'tap', (message: PushMessage) => void> = { receive() {}, tap() {} }
  setDevice({
    ...browser,
    systemInfo: () => ({ platform: 'ios', brand: 'Apple', model: 'iPhone' }),
    secret: { get: async key => secrets.get(key), set: async (key, value) => void secrets.set(key, value) },
    notificationsAllowed: async () => true,
    onPush: (receive, tap) => void Object.assign(push, { receive, tap }),
    notify: async () => {},
    blockScreenshots: async () => {},
    ...script,
  })
  return push
}
