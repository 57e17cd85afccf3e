import { browser } from './browser'
import type { Device } from './types'

export * from './types'

export let device: Device = browser
export const setDevice = (other: Device) => (device = other)

/** Inside the phone's shell, its services take the browser's place. */
export async function connectDevice(): Promise<void> {
  if ('Capacitor' in globalThis) setDevice(await (await import('./phone')).connectPhone())
}
