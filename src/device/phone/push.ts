import { Capacitor } from '@capacitor/core'
import { LocalNotifications } from '@capacitor/local-notifications'
import { PushNotifications, type PushNotificationSchema } from '@capacitor/push-notifications'
import type { PushMessage } from '../types'

/** An Android project without the push service's settings file is made without the plugin, which would end the app. */
const available = () => Capacitor.isPluginAvailable('PushNotifications')

/** What the server attached may have become text on its way. */
function read(payload: unknown): PushMessage['payload'] {
  if (typeof payload !== 'string') return payload ?? undefined
  try {
    const read: unknown = JSON.parse(payload)
    return read && typeof read === 'object' ? read : payload
  } catch {
    return payload
  }
}

/** The payload stands in a field of its own, or its fields stand in the message. */
export function readPush({ title, body, data }: Pick<PushNotificationSchema, 'title' | 'body' | 'data'>): PushMessage {
  const payload = read(data?.payload ?? data)
  if (typeof payload !== 'object') return { payload, content: body }
  return { payload: { title, content: body, ...payload }, content: body }
}

export function onPush(received: (message: PushMessage) => void, tapped: (message: PushMessage) => void): void {
  void LocalNotifications.addListener('localNotificationActionPerformed', ({ notification }) => tapped(notification.extra as PushMessage))
  if (!available()) return
  void PushNotifications.addListener('pushNotificationReceived', message => received({ ...readPush(message), type: 'receive' }))
  void PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) => tapped(readPush(notification)))
}

const longestWait = 10_000

/** Under which the push service knows this phone; empty when it doesn't or may not. */
export async function pushClientId(): Promise<string> {
  if (!available() || (await PushNotifications.requestPermissions()).receive !== 'granted') return ''
  return new Promise(resolve => {
    const unknown = () => resolve('')
    setTimeout(unknown, longestWait)
    void PushNotifications.addListener('registration', ({ value }) => resolve(value))
    void PushNotifications.addListener('registrationError', unknown)
    PushNotifications.register().catch(unknown)
  })
}

export const notificationsAllowed = async () => (await LocalNotifications.checkPermissions()).display === 'granted'

/** Earlier notifications stay. */
let count = Date.now() % 1_000_000_000
export async function notify(body: string, title = '', payload: unknown): Promise<void> {
  await LocalNotifications.schedule({ notifications: [{ id: count++, title, body, extra: { payload } }] })
}
