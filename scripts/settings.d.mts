import type { AppConfig, Environment } from '../src/config'

export interface Settings {
  app: Omit<AppConfig, keyof Environment> & { development: Environment; production: Environment }
  /** For the stand-in back end only; never part of the app. */
  gateway: { privateKey: string; bpmHost: string; bpmKey: string }
}
export function readSettings(port?: string): Settings
