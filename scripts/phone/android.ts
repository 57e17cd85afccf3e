import { writeFileSync } from 'node:fs'
import { change, replace } from './change'
import { androidPermissions, type Table } from './table'

/** The barcode reader and the client for uploads need Android 8. */
const oldestSystem = 26

/** Exactly these permissions; what is stored on this phone is not copied to another one. */
export function manifest(xml: string, permissions: string[]): string {
  const asked = permissions.map(name => `    <uses-permission android:name="android.permission.${name}" />\n`)
  let text = xml.replace(/\s*<uses-permission[^>]*>/g, '')
  text = replace(text, /\s*<\/manifest>/, `\n\n${asked.join('')}</manifest>`)
  text = replace(text, /allowBackup="\w+"/, 'allowBackup="false"')
  return replace(
    text,
    /<application( android:(networkSecurityConfig|dataExtractionRules)="[^"]*")*/,
    '<application android:networkSecurityConfig="@xml/network_security" android:dataExtractionRules="@xml/data_extraction"',
  )
}

/** Plain http for this host alone. */
export function networkSecurity(host?: string): string {
  const allowed = `  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">${host}</domain>
  </domain-config>
`
  return `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
${host ? allowed : ''}</network-security-config>
`
}

/** Newer phones copy an app's data to the next one whatever its manifest says of backups. */
const parts = ['root', 'file', 'database', 'sharedpref', 'external']
const nothing = parts.map(part => `    <exclude domain="${part}" path="." />\n`).join('')
const dataExtraction = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}  </cloud-backup>
  <device-transfer>
${nothing}  </device-transfer>
</data-extraction-rules>
`

const version = (gradle: string, { version, build }: Table) =>
  replace(replace(gradle, /versionCode \d+/, `versionCode ${build}`), /versionName "[^"]*"/, `versionName "${version}"`)

/** Dark signs on a white status bar, in the phone's night too. */
const lightTheme = (styles: string) =>
  replace(
    styles,
    /parent="Theme\.AppCompat\.DayNight\.NoActionBar">|parent="Theme\.AppCompat\.Light\.NoActionBar">(\s*<item name="android:(windowBackground|statusBarColor|windowLightStatusBar)">[^<]*<\/item>)+/,
    `parent="Theme.AppCompat.Light.NoActionBar">
        <item name="android:windowBackground">@android:color/white</item>
        <item name="android:statusBarColor">@android:color/white</item>
        <item name="android:windowLightStatusBar">true</item>`,
  )

const names = (strings: string, name: string) =>
  replace(strings, /(?<=<string name="(app_name|title_activity_main)">)[^<]*/g, name.replaceAll('&', '&amp;').replaceAll('<', '&lt;'))

export function setUpAndroid(folder: string, app: Table, plainHost?: string): void {
  const main = `${folder}/app/src/main`
  change(`${main}/AndroidManifest.xml`, xml => manifest(xml, androidPermissions(app)))
  writeFileSync(`${main}/res/xml/network_security.xml`, networkSecurity(plainHost))
  writeFileSync(`${main}/res/xml/data_extraction.xml`, dataExtraction)
  change(`${folder}/app/build.gradle`, gradle => version(gradle, app))
  change(`${folder}/variables.gradle`, gradle => replace(gradle, /minSdkVersion = \d+/, `minSdkVersion = ${oldestSystem}`))
  change(`${main}/res/values/strings.xml`, xml => names(xml, app.name))
  change(`${main}/res/values/styles.xml`, lightTheme)
  change(`${main}/res/values/ic_launcher_background.xml`, xml => replace(xml, /#\w+/, app.icon.background))
}
