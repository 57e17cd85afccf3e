import { type Fields } from '../../src/flow/fields'
import { isNumber, isTable } from '../../src/flow/items'
import { type Database, name } from '../database'
import { modulesOf } from '../folder'
import { forms } from '../forms'
import type { Sample } from '../sample'
import type { Table } from '../table'

type Row = Record<string, unknown>
type Columns = Map<string, string>

const tables = await modulesOf<{ table?: Table }>('tables')
export const samples = await modulesOf<{ sample: Sample }>('samples')
export const sampleOf = (table: string): Sample => samples.get(table)?.sample ?? {}

/** The columns of all tables, gathered from everything that speaks of them. Names differ by more than their case. */
class Schema {
  readonly tables = new Map<string, Columns>()

  add(table: string, column: string, type = 'text') {
    const columns = this.tables.get(table.toLowerCase()) ?? new Map<string, string>()
    this.tables.set(table.toLowerCase(), columns)
    const key = column.toLowerCase()
    if (!columns.has(key)) columns.set(key, `${name(column)} ${type === 'text' ? "text default ''" : type}`)
  }
  addFields(table: string, fields: Fields) {
    for (const key of ['id', 'requestid']) this.add(table, key)
    for (const [key, field] of Object.entries(fields)) {
      if (field.saved === false) continue
      if (isTable(field)) this.addFields(key, field.columns)
      else this.add(table, key, isNumber(field) ? 'numeric' : 'text')
    }
  }
  addRows(table: string, rows: Row[] = []) {
    for (const row of rows)
      for (const [key, value] of Object.entries(row)) this.add(table, key, typeof value === 'number' ? 'numeric' : 'text')
  }
}

/** Tables for all forms and for the look-ups, with the rows that look-ups read. */
export function makeTables(db: Database) {
  const schema = new Schema()
  for (const form of forms.values()) schema.addFields(form.table, form.fields)
  for (const [table, { sample }] of samples) {
    for (const { main = {}, tables = {} } of [sample, ...Object.values(sample.layouts ?? {})]) {
      schema.addRows(table, [main])
      for (const key in tables) schema.addRows(key, tables[key])
    }
    for (const key in sample.others) schema.addRows(key, sample.others[key])
  }
  const views: string[] = []
  for (const [key, { table }] of tables) {
    if (!table) continue
    if ('view' in table) {
      views.push(`create view ${name(key)} as ${table.view}`)
      continue
    }
    schema.addRows(key, table.rows)
    for (const column of table.columns ?? []) schema.add(key, column)
  }

  for (const [table, columns] of schema.tables) {
    const there = db.all<{ name: string }>('select lower(name) as name from pragma_table_info(?)', table).map(column => column.name)
    if (there.length) {
      for (const [key, column] of columns) if (!there.includes(key)) db.define(`alter table ${name(table)} add column ${column}`)
    } else db.define(`create table ${name(table)} (${[...columns.values()].join()})`)
  }
  views.forEach(view => db.define(view))

  for (const [key, { table }] of tables) if (table && 'rows' in table) db.insert(key, table.rows ?? [], 'or replace')
  for (const { sample } of samples.values()) for (const key in sample.others) db.insert(key, sample.others[key]!, 'or replace')
}
