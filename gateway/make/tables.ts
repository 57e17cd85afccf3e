import type { Form } from '../../src/flow/definition/form'
import type { Database } from '../database'
import type { Fields } from '../../src/flow/definition/fields'
import { isTable } from '../../src/flow/definition/items'
import { filesIn, formFiles, modulesOf, reportFault } from '../folder'
import { lookups } from '../lookups'
import type { Sample, Values } from '../sample'
import type { Table } from '../table'
import { entry, Schema } from './schema'

const tables = await modulesOf<{ table?: Table }>(filesIn('tables'))
export const samples = await modulesOf<{ sample: Sample }>(formFiles('sample.server.ts'))
export const sampleOf = (table: string): Sample => samples.get(table)?.sample ?? {}

const valuesIn = (sample: Sample): Values[] => [sample, ...Object.values(sample.layouts ?? {}), ...Object.values(sample.refused ?? {})]
const columnsIn = (rows: object[]) => rows.flatMap(Object.keys)
const columnsOf = (table: Table | object[]) =>
  Array.isArray(table) ? columnsIn(table) : 'view' in table ? [] : [...columnsIn(table.rows ?? []), ...(table.columns ?? [])]

/** The look-ups of a folder that speak of a column. */
const lookupsWith = (form: string, column: string) =>
  Object.entries(lookups[form] ?? {}).flatMap(([name, lookup]) => (new RegExp(`\\b${column}\\b`, 'i').test(String(lookup)) ? [name] : []))

/** A column of a form's table that is no field of it may be left over from an old name: its sample says so where look-ups need it. */
function checkColumns(chosen: Form<any, any>[]) {
  const fields = new Map<string, Set<string>>()
  const note = (table: string, columns: string[]) => {
    const noted = entry(fields, table.toLowerCase(), new Set(['id', 'requestid']))
    for (const column of columns) noted.add(column.toLowerCase())
  }
  for (const form of chosen) {
    note(form.table, Object.keys(form.fields))
    for (const [key, field] of Object.entries<Fields[string]>(form.fields)) if (isTable(field)) note(key, Object.keys(field.columns))
  }
  const isOfForm = new Set(fields.keys())
  for (const [key, { table }] of tables) if (table) note(key, columnsOf(table))
  for (const { table } of chosen)
    for (const path of sampleOf(table).forLookups ?? []) {
      const [owner, column] = path.includes('.') ? path.split('.') : [table, path]
      note(owner!, [column!])
    }

  for (const { table: form } of chosen) {
    const sample = sampleOf(form)
    const given = [
      ...valuesIn(sample).flatMap(({ main = {}, tables = {} }) => Object.entries({ ...tables, [form]: [main] })),
      ...Object.entries(sample.others ?? {}),
    ]
    for (const [table, rows] of given)
      for (const column of isOfForm.has(table.toLowerCase()) ? columnsOf(rows) : [])
        if (!fields.get(table.toLowerCase())!.has(column.toLowerCase())) {
          const asking = lookupsWith(form, column)
          const told = asking.length ? `；查询 ${asking.join('、')} 也用到它，只供查询使用的列须列入 forLookups` : ''
          reportFault(`${form}/sample.server.ts: 没有字段 ${table}.${column}${told}`)
        }
  }
}

/** Tables for the forms and for their look-ups, with the rows that look-ups read. */
export function makeTables(db: Database, chosen: Form<any, any>[]) {
  checkColumns(chosen)
  const schema = new Schema()
  for (const form of chosen) schema.addFields(form.table, form.fields)
  for (const [key, { table }] of tables) if (table) schema.declare(key, table, `tables/${key}`)
  for (const { table: form } of chosen) {
    const sample = sampleOf(form)
    for (const { main = {}, tables = {} } of valuesIn(sample)) {
      schema.addColumnsOf(form, [main])
      for (const [key, rows] of Object.entries(tables)) schema.addColumnsOf(key, rows)
    }
    for (const [key, table] of Object.entries(sample.others ?? {}))
      schema.declare(key, Array.isArray(table) ? { rows: table } : table, form)
  }
  schema.write(db)
}
