/*
 * Asks the user for a permission by its Android name and turns the plugin's answer into a number:
 * 1 for granted, -1 for denied, 0 for whatever else it says, such as "prompt".
 */
import { SpeechRecognition } from '@capacitor-community/speech-recognition'
import { Camera } from '@capacitor/camera'
import { Geolocation } from '@capacitor/geolocation'
import { LocalNotifications } from '@capacitor/local-notifications'
import { NotSupported, type PermissionAnswer } from '../types'

/** Each permission is asked for by the plugin that needs it. */
const questions: Record<string, () => Promise<string>> = {
  'android.permission.ACCESS_FINE_LOCATION': async () => (await Geolocation.requestPermissions({ permissions: ['location'] })).location,
  'android.permission.ACCESS_COARSE_LOCATION': async () =>
    (await Geolocation.requestPermissions({ permissions: ['coarseLocation'] })).coarseLocation,
  'android.permission.CAMERA': async () => (await Camera.requestPermissions({ permissions: ['camera'] })).camera,
  'android.permission.RECORD_AUDIO': async () => (await SpeechRecognition.requestPermissions()).speechRecognition,
  'android.permission.POST_NOTIFICATIONS': async () => (await LocalNotifications.requestPermissions()).display,
}

export async function requestPermission(name: string): Promise<PermissionAnswer> {
  // Only the table's own keys count: a name like "toString" would otherwise find an inherited
  // function and call it. Unknown names fail before the user is asked anything.
  if (!Object.hasOwn(questions, name)) throw new NotSupported(`权限 ${name}`)
  const state = await questions[name]!()
  if (state === 'granted') return 1
  // The plugins say "denied" only once the system asks no more.
  return state === 'denied' ? -1 : 0
}
