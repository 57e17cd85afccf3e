import { formFiles, modulesOf } from '../folder'
import type { Statement } from '../lookup'
import * as shared from './shared'

type Lookups = Record<string, (...params: any[]) => Statement<string, unknown>>

/** The look-ups of each form by its table, and under `shared` those that all may ask. */
export const lookups: Record<string, Lookups> = {
  ...Object.fromEntries(await modulesOf<Lookups>(formFiles('lookups.server.ts'))),
  shared: shared as Lookups,
}
