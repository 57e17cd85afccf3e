import { Geolocation } from '@capacitor/geolocation'
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings'
import type { LocationAccess } from '../types'

/** The plugin tells of a service that is switched off by failing. */
export const locationAccess = (): Promise<LocationAccess> =>
  Geolocation.checkPermissions().then(
    ({ location }) => (location === 'denied' ? 'denied' : 'open'),
    () => 'off',
  )

export async function openLocationSettings() {
  await NativeSettings.open({ optionAndroid: AndroidSettings.Location, optionIOS: IOSSettings.App })
}
