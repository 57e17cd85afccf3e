import type { Settings } from '../settings.mjs'

const localKeys = (values: object, path: string) =>
  Object.entries(values).flatMap(([key, value]) => (typeof value === 'string' && /\{origin\}|\{port\}/.test(value) ? path + key : []))

/** The keys of the settings that lead to where the app was loaded from, as those that the file leaves out do. A phone has no such place. */
export const localAddresses = (app: Settings['app']) => [...localKeys(app.production, 'app.production.'), ...localKeys(app, 'app.')]
