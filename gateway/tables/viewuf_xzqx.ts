/*
 * Flattens the nested groups of cities into one list of rows, with ids derived from their codes.
 */
import { idFrom } from '../make/chance'
import type { Table } from '../table'
import { cities } from './selfServiceOptions'

export const divisions = Object.values(cities)
  .flatMap(Object.entries<string>)
  .map(([objname, xzqxbm]) => ({ id: idFrom('division', xzqxbm), objname, xzqxbm }))

/** The administrative divisions. */
export const table: Table = { rows: divisions }
