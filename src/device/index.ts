import { browser } from './browser'
import type { Device } from './types'

export * from './types'

export let device: Device = browser
export const setDevice = (other: Device) => (device = other)
