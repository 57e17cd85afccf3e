import { URL } from 'node:url'
import type { Settings } from '../settings.mjs'

const localKeys = (values: object, path: string) =>
  Object.entries(values).flatMap(([key, value]) => (typeof value === 'string' && /\{origin\}|\{port\}/.test(value) ? path + key : []))

/** The keys of the settings that lead to where the app was loaded from, as those that the file leaves out do. A phone has no such place. */
export const localAddresses = (app: Settings['app']) => [...localKeys(app.production, 'app.production.'), ...localKeys(app, 'app.')]

/** The company's own pages: those of the portal and of the other hosts that the settings name. */
export const companyOrigins = ({ veltomoaPath, webHosts }: Settings['app']): string[] =>
  [veltomoaPath, ...webHosts]
    .map(place => (place.includes('://') ? place : `https://${place}`))
    .flatMap(place => (place.startsWith('https://') && URL.canParse(place) ? new URL(place).origin : []))
