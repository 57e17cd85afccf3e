import type { Form } from '../../src/flow/definition/form'
import type { Database } from '../database'
import { filesIn, formFiles, modulesOf } from '../folder'
import type { Sample } from '../sample'
import type { Table } from '../table'
import { Schema } from './schema'

const tables = await modulesOf<{ table?: Table }>(filesIn('tables'))
export const samples = await modulesOf<{ sample: Sample }>(formFiles('sample.server.ts'))
export const sampleOf = (table: string): Sample => samples.get(table)?.sample ?? {}

/** Tables for the forms and for their look-ups, with the rows that look-ups read. */
export function makeTables(db: Database, chosen: Form<any, any>[]) {
  const schema = new Schema()
  for (const form of chosen) schema.addFields(form.table, form.fields)
  for (const [key, { table }] of tables) if (table) schema.declare(key, table, `tables/${key}`)
  for (const { table: form } of chosen) {
    const sample = sampleOf(form)
    for (const { main = {}, tables = {} } of [sample, ...Object.values(sample.layouts ?? {}), ...Object.values(sample.refused ?? {})]) {
      schema.addColumnsOf(form, [main])
      for (const [key, rows] of Object.entries(tables)) schema.addColumnsOf(key, rows)
    }
    for (const [key, table] of Object.entries(sample.others ?? {}))
      schema.declare(key, Array.isArray(table) ? { rows: table } : table, form)
  }
  schema.write(db)
}
