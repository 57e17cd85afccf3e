import { spawnSync } from 'node:child_process'
import { copyFileSync, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { readSettings } from '../settings.mjs'
import { companyOrigins, localAddresses } from './addresses'
import { setUpAndroid } from './android'
import { setUpIos } from './ios'
import { copyShell } from './keyboard'
import { drawPictures } from './pictures'
import { app } from './table'
import { copyGuarded } from './webView'

/*
 * Makes the phone projects from the built app and the table src/config/phone.json, or brings them up to date.
 * What a developer adds to them stays.
 */
const folder = 'phone'
const pushSettings = 'google-services.json'
const pushPlugin = '@capacitor/push-notifications'

const settings = readSettings().app
const { protocol, hostname } = new URL(settings.downloadPath.replace('{origin}', 'https://localhost'))
const plainHost = protocol === 'http:' ? hostname : undefined

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as { dependencies: Record<string, string> }
const plugins = Object.keys(dependencies).filter(name => /capacitor|capgo/.test(name))
const hasPush = existsSync(pushSettings)

const shell = {
  appId: app.id,
  appName: app.name,
  webDir: '../dist',
  backgroundColor: '#ffffff',
  android: {
    adjustMarginsForEdgeToEdge: 'auto',
    // An older one is named in the phone's log; what its user reads stands in index.html.
    minWebViewVersion: 88,
    allowMixedContent: !!plainHost,
    // Without its settings the push plugin would end the app.
    includePlugins: plugins.filter(name => hasPush || name !== pushPlugin),
  },
  plugins: {
    // The app takes it away. Where it can't start, the page shows after these milliseconds, and says why.
    SplashScreen: { launchShowDuration: 8000, showSpinner: true, backgroundColor: app.splash.background, spinnerColor: app.splash.spinner },
    // The app shows what arrives while it runs.
    PushNotifications: { presentationOptions: [] },
  },
}

function capacitor(...words: string[]) {
  const { status } = spawnSync('../node_modules/.bin/cap', words, { cwd: folder, stdio: 'inherit' })
  if (status) process.exit(status)
}

mkdirSync(folder, { recursive: true })
writeFileSync(`${folder}/package.json`, JSON.stringify({ name: 'phone', private: true, dependencies }, null, 2))
writeFileSync(`${folder}/capacitor.config.json`, JSON.stringify(shell, null, 2))

copyGuarded(`${folder}/node_modules`, companyOrigins(settings))
copyShell(`${folder}/node_modules`)

const systems = { android: setUpAndroid, ios: setUpIos }
for (const [system, setUp] of Object.entries(systems)) {
  const project = `${folder}/${system}`
  capacitor(existsSync(project) ? 'sync' : 'add', system)
  setUp(project, app, plainHost)
  await drawPictures(project, app)
}
if (hasPush) copyFileSync(pushSettings, `${folder}/android/app/${pushSettings}`)

console.log(`\n工程已生成：${folder}/android 和 ${folder}/ios。签名和打包见 docs/phone.md`)
const local = localAddresses(settings)
if (local.length) console.log(`注意：手机上连不到这些地址，请在 settings.json 中填写或补上：${local.join('、')}`)
if (!hasPush) console.log(`提示：没有 ${pushSettings}，Android 版不带消息推送`)
