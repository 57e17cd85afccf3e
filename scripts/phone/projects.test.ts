import { readFileSync } from 'node:fs'
import plist, { type PlistObject } from 'plist'
import { expect, it } from 'vitest'
import type { Settings } from '../settings.mjs'
import { companyOrigins, localAddresses } from './addresses'
import { manifest, networkSecurity } from './android'
import { info } from './ios'
import { shellSource, standAboveKeyboard } from './keyboard'
import { androidPermissions, app, entitlements } from './table'
import { guardAndroid, guardIos, sources } from './webView'

const newManifest = `<manifest>
    <application android:allowBackup="true">
    </application>
    <!-- Permissions -->
    <uses-permission android:name="android.permission.INTERNET" />
    <uses-permission android:name="android.permission.READ_CONTACTS" />
</manifest>`

it('the Android app asks for what it uses and nothing else, however often its project is made', () => {
  const once = manifest(newManifest, androidPermissions(app))
  expect(manifest(once, androidPermissions(app)).replace(/\s+/g, ' ')).toBe(once.replace(/\s+/g, ' '))
  expect([...once.matchAll(/permission\.(\w+)/g)].map(([, name]) => name!).toSorted()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'BLUETOOTH',
    'BLUETOOTH_ADMIN',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_SCAN',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'RECORD_AUDIO',
    'SEND_SMS',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
  ])
  expect(once).toContain('allowBackup="false"')
  expect(() => manifest('<other />', [])).toThrow('<\\/manifest>')
})

const asked = (xml: string) => Object.keys(plist.parse(xml) as PlistObject).filter(key => key.endsWith('UsageDescription'))

it('the iOS app says why it asks for what it uses, and asks for nothing else', () => {
  const made = info(plist.build({ CFBundleName: 'App', NSContactsUsageDescription: '' }), app)
  expect(asked(made).toSorted()).toEqual([
    'NSBluetoothAlwaysUsageDescription',
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSSpeechRecognitionUsageDescription',
  ])
  expect(Object.keys(entitlements(app))).toEqual(['aps-environment'])
})

it('plain http is for one host, where there is one', () => {
  const [withOne, without] = ['files.example', undefined].map(host => ({
    android: [...networkSecurity(host).matchAll(/Permitted="(\w+)"|<domain [^>]*>([^<]*)/g)].map(
      ([, permitted, name]) => permitted ?? name,
    ),
    ios: (plist.parse(info(plist.build({ NSAppTransportSecurity: { NSAllowsArbitraryLoads: true } }), app, host)) as any)
      .NSAppTransportSecurity,
  }))
  expect(withOne).toEqual({
    android: ['false', 'true', 'files.example'],
    ios: { NSExceptionDomains: { 'files.example': { NSExceptionAllowsInsecureHTTPLoads: true } } },
  })
  expect(without).toEqual({ android: ['false'], ios: undefined })
})

it('the addresses that a phone cannot reach are named by their keys', () => {
  const app = {
    production: { basePath: 'https://gateway.example/app', userPath: '{origin}/api' },
    development: { basePath: '{origin}/api/app' },
    veltomoaPath: 'http://127.0.0.1:{port}/portal',
    downloadPath: 'http://files.example:8000',
    mapTilePath: '{origin}/map/tiles/{z}/{x}/{y}',
  }
  expect(localAddresses(app as Settings['app'])).toEqual(['app.production.userPath', 'app.veltomoaPath', 'app.mapTilePath'])
})

it('the plugin that shows web pages gives what the app may do to company pages alone', () => {
  const settings = { veltomoaPath: 'https://oa.example/portal', webHosts: ['bi.example', 'https://bpm.example:8443', 'http://old.example'] }
  const origins = companyOrigins(settings as Settings['app'])
  expect(origins).toEqual(['https://oa.example', 'https://bi.example', 'https://bpm.example:8443'])
  const [java, swift] = [sources.android, sources.ios].map(file => readFileSync(`node_modules/${file}`, 'utf8')) as [string, string]
  const guarded = guardAndroid(java, origins)
  expect(guarded).toContain('asList("https://oa.example", "https://bi.example", "https://bpm.example:8443")')
  expect(guarded).toMatch(/onGeolocationPermissionsShowPrompt[^}]*isCompanyPage\(origin\)/)
  expect(guarded).toMatch(/onPermissionRequest\(final[^}]*isCompanyPage/)
  expect(guardIos(swift)).not.toMatch(/requestGeolocationPermissionFor[^}]*\.grant/)
})

it('the page of the Android app ends above the keyboard', () => {
  const java = standAboveKeyboard(readFileSync(`node_modules/${shellSource}`, 'utf8'))
  const [, kinds] = /insets = windowInsets\.getInsets\(([^;]*)\);[^}]*bottomMargin = insets\.bottom/.exec(java)!
  expect([...kinds!.matchAll(/Type\.(\w+)\(\)/g)].map(([, kind]) => kind)).toEqual(['ime', 'systemBars', 'displayCutout'])
})
