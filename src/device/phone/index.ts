import { App } from '@capacitor/app'
import { Device as Hardware } from '@capacitor/device'
import { Geolocation } from '@capacitor/geolocation'
import { PrivacyScreen } from '@capacitor/privacy-screen'
import { SplashScreen } from '@capacitor/splash-screen'
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings'
import { browser } from '../browser'
import type { Device, SystemInfo } from '../types'
import { authenticate, biometricEnrolled, biometricModes } from './biometrics'
import { phoneFetch } from './fetch'
import { chooseImage, openFile } from './files'
import { locationAccess, openLocationSettings } from './location'
import { requestPermission } from './permissions'
import { notificationsAllowed, notify, onPush, pushClientId } from './push'
import { connectSecrets, credentials, credentialsStored, secret } from './secrets'
import { speechToText } from './speech'
import { connectWebView, forgetWebPages, openWebView } from './webView'

async function scanCode(picture?: Blob): Promise<string> {
  if (picture) return (await import('../readCode')).readCode(picture)
  // With it comes a large reader for browsers, which the start needn't wait for.
  const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint: kinds } = await import('@capacitor/barcode-scanner')
  const { ScanResult } = await CapacitorBarcodeScanner.scanBarcode({ hint: kinds.QR_CODE })
  return ScanResult
}

const phone = (system: SystemInfo): Device => ({
  // Choosing files, dialling and other apps work in the shell as in a browser.
  ...browser,
  systemInfo: () => system,
  fetch: phoneFetch,
  credentials,
  secret,
  biometricModes,
  biometricEnrolled,
  authenticate,
  notificationsAllowed,
  async openNotificationSettings() {
    await NativeSettings.open({ optionAndroid: AndroidSettings.AppNotification, optionIOS: IOSSettings.AppNotification })
  },
  pushClientId,
  onPush,
  notify,
  requestPermission,
  async blockScreenshots() {
    await PrivacyScreen.enable()
  },
  chooseImage,
  // On iOS the page itself would ask the user once more; on Android the plugin needs services that many phones lack.
  position: system.platform === 'ios' ? async () => (await Geolocation.getCurrentPosition({ timeout: 10_000 })).coords : browser.position,
  locationAccess,
  openLocationSettings,
  scanCode,
  speechToText,
  openFile,
  openWebView,
  forgetWebPages,
  started: () => void SplashScreen.hide(),
  leave: () => void App.minimizeApp(),
  restart: () => void credentialsStored().then(browser.restart),
})

/** Readies the phone's services; the app starts with them. */
export async function connectPhone(): Promise<Device> {
  const [{ platform, manufacturer, model }] = await Promise.all([Hardware.getInfo(), connectSecrets(), connectWebView()])
  const device = phone({ platform, brand: manufacturer, model })
  await App.addListener('backButton', ({ canGoBack }) => (canGoBack ? history.back() : device.leave()))
  return device
}
