/** The part of the configuration that belongs to one gateway. */
export interface Environment {
  /** Base of business calls. */
  basePath: string
  /** Base of account and token calls. */
  userPath: string
  tokenAesKey: string
  dataAesKey: string
  ssoAesKey: string
}
export interface AppConfig extends Environment {
  assetsPath: string
  ossPath: string
  /** The app's identifier towards the gateway. */
  appId: string
  mapKey: string
  /** Base of the map service that names the place of a position. */
  mapServicePath: string
  /** Address of the map's tiles, in GCJ-02, with `{z}`, `{x}` and `{y}`. */
  mapTilePath: string
  /** Base of the report server, and the AES key agreed with it. */
  biReportPath: string
  biAesKey: string
  /** Base of the service that keeps the records of the dormitories. */
  apartmentPath: string
  /** Base of the older office portal's web forms. */
  veltomoaPath: string
  /** Scheme and host of the legacy web office, which shows the pictures that the sales force takes. */
  webOfficePath: string
  env: 'Prod' | 'Test'
  /** Base of the download server, in front of server-relative picture paths. */
  downloadPath: string
  /** The gateway's RSA key: one line of Base64. */
  publicKey: string
  /** Whose pages may use the web view's message bridge and what the user allowed to the app, beside the portal's: origins, or hosts for https on its usual port. */
  webHosts: string[]
}

declare const __APP_CONFIG__: AppConfig & { development?: unknown; production?: unknown }

const here = { '{origin}': location.origin, '{port}': location.port }

/** Given by the settings file of the build; `{origin}` and `{port}` in it stand for the place that the app was loaded from. */
export const appConfig: AppConfig = JSON.parse(
  Object.entries(here).reduce((text, [word, value]) => text.replaceAll(word, value), JSON.stringify(__APP_CONFIG__)),
)
// The app's own pictures lie beside it, wherever that is.
appConfig.assetsPath = appConfig.assetsPath.replace(/^\/(?!\/)/, location.pathname.replace(/[^/]*$/, '') || '/')
