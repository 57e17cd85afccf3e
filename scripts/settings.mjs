import { createHash, generateKeyPairSync, randomBytes } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'

const file = `${import.meta.dirname}/../settings.json`
const letters = (bytes, length) => bytes.toString('base64').replaceAll('=', '').slice(0, length)
const key = () => letters(randomBytes(32), 32)

/** Settings for development: everything on this machine, with fresh keys. */
function developmentSettings() {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', {
    modulusLength: 1024,
    publicKeyEncoding: { type: 'spki', format: 'der' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  })
  const gateway = {
    userPath: '{origin}/api',
    basePath: '{origin}/api/app/kiv2',
    tokenAesKey: key(),
    dataAesKey: key(),
    ssoAesKey: key(),
  }
  return {
    app: {
      development: gateway,
      production: gateway,
      assetsPath: '/static',
      ossPath: '{origin}/oss',
      appId: randomBytes(16).toString('hex'),
      mapKey: randomBytes(16).toString('hex'),
      veltomoaPath: 'http://127.0.0.1:{port}/portal',
      env: 'Prod',
      downloadPath: '{origin}/download',
      publicKey: publicKey.toString('base64'),
      webHosts: [],
    },
    gateway: { privateKey, bpmHost: 'http://127.0.0.1:{port}/bpm', bpmKey: key() },
  }
}

/** What a settings file may leave out: the stand-in then serves map, reports, pictures and dormitories. */
const optionalSettings = ({ veltomoaPath, production }) => ({
  apartmentPath: '{origin}/api/apartments',
  mapServicePath: '{origin}/map',
  mapTilePath: '{origin}/map/tiles/{z}/{x}/{y}',
  webOfficePath: veltomoaPath,
  biReportPath: `${veltomoaPath}/bi`,
  // App and stand-in each read the settings, and must come to the same key.
  biAesKey: createHash('sha256').update(`reports ${production.ssoAesKey}`).digest('hex').slice(0, 32),
})

/** The settings of this build; made for development when there are none. The app itself fills in `{origin}` and `{port}`. */
export function readSettings(port = '{port}') {
  if (!existsSync(file)) writeFileSync(file, `${JSON.stringify(developmentSettings(), null, 2)}\n`, { mode: 0o600 })
  const settings = JSON.parse(readFileSync(file, 'utf8').replaceAll('{port}', port))
  return { ...settings, app: { ...optionalSettings(settings.app), ...settings.app } }
}
