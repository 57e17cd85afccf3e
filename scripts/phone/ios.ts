import { writeFileSync } from 'node:fs'
import plist, { type PlistObject } from 'plist'
import { change, replace } from './change'
import { entitlements, type Table, usageTexts } from './table'

/** The first with Safari 14.1. */
const oldestSystem = '14.5'

/** The app's name, exactly the texts for what it may ask for, and plain http for one host alone. */
export function info(xml: string, app: Table, plainHost?: string): string {
  const kept = Object.entries(plist.parse(xml) as PlistObject).filter(([key]) => !/UsageDescription$|^NSAppTransportSecurity$/.test(key))
  const security = { NSExceptionDomains: { [plainHost!]: { NSExceptionAllowsInsecureHTTPLoads: true } } }
  return plist.build({
    ...Object.fromEntries(kept),
    ...usageTexts(app),
    ...(plainHost && { NSAppTransportSecurity: security }),
    CFBundleDisplayName: app.name,
    CFBundleDevelopmentRegion: 'zh_CN',
    UIStatusBarStyle: 'UIStatusBarStyleDarkContent',
    UIUserInterfaceStyle: 'Light',
  })
}

const project = (text: string, { version, build }: Table) =>
  text
    .replace(/MARKETING_VERSION = [^;]*;/g, `MARKETING_VERSION = ${version};`)
    .replace(/CURRENT_PROJECT_VERSION = [^;]*;/g, `CURRENT_PROJECT_VERSION = ${build};`)
    .replace(/IPHONEOS_DEPLOYMENT_TARGET = [^;]*;/g, `IPHONEOS_DEPLOYMENT_TARGET = ${oldestSystem};`)
    .replace(
      /(CODE_SIGN_ENTITLEMENTS = [^;]*;\s*)?INFOPLIST_FILE/g,
      'CODE_SIGN_ENTITLEMENTS = App/App.entitlements;\n\t\t\t\tINFOPLIST_FILE',
    )

const pushAnswers = `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
}
`
/** The push plugin waits for what the system tells the app. */
const delegate = (swift: string) => (swift.includes('didRegisterForRemote') ? swift : replace(swift, /\n*\}\s*$/, `\n${pushAnswers}`))

export function setUpIos(folder: string, app: Table, plainHost?: string): void {
  const main = `${folder}/App/App`
  change(`${main}/Info.plist`, xml => info(xml, app, plainHost))
  writeFileSync(`${main}/App.entitlements`, plist.build(entitlements(app)))
  change(`${folder}/App/App.xcodeproj/project.pbxproj`, text => project(text, app))
  change(`${main}/AppDelegate.swift`, delegate)
}
