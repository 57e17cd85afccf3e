import type { Fields } from '../../src/flow/definition/fields'
import { isNumber, isTable } from '../../src/flow/definition/items'
import { type Database, name } from '../database'
import { reportFault } from '../folder'
import type { Table } from '../table'

type Row = Record<string, unknown>
interface Declared {
  row: Row
  by: string
}
/** What a map holds for a key, after it was given `first` where it held nothing. */
export const entry = <Value>(map: Map<string, Value>, key: string, first: Value): Value => map.get(key) ?? map.set(key, first).get(key)!
const inLowerCase = (row: Row) => Object.fromEntries(Object.entries(row).map(([key, value]) => [key.toLowerCase(), value]))

/** All tables, gathered from everything that speaks of them. Names differ by more than their case. */
export class Schema {
  /** The type of each column: what the first field or value says. */
  private readonly columns = new Map<string, Map<string, 'text' | 'numeric' | undefined>>()
  private readonly rows = new Map<string, Declared[]>()
  private readonly views = new Map<string, string>()

  private add(table: string, column: string, type?: 'text' | 'numeric') {
    const columns = entry(this.columns, table.toLowerCase(), new Map())
    columns.set(column.toLowerCase(), columns.get(column.toLowerCase()) ?? type)
  }
  addFields(table: string, fields: Fields) {
    for (const key of ['id', 'requestid']) this.add(table, key, 'text')
    for (const [key, field] of Object.entries(fields)) {
      if (field.saved === false) continue
      if (isTable(field)) this.addFields(key, field.columns)
      else this.add(table, key, isNumber(field) ? 'numeric' : 'text')
    }
  }
  addColumnsOf(table: string, rows: Row[]) {
    for (const row of rows)
      for (const [key, given] of Object.entries(row)) {
        const [value] = [given].flat()
        this.add(table, key, typeof value === 'number' ? 'numeric' : value ? 'text' : undefined)
      }
  }

  /** What somebody needs of a table is added to what others do. */
  declare(table: string, declared: Table, by: string) {
    const key = table.toLowerCase()
    if ('view' in declared) {
      if (entry(this.views, key, declared.view) !== declared.view) reportFault(`${by}: 视图 ${table} 已有不同的定义`)
      return
    }
    const { columns = [], rows = [] } = declared
    for (const column of columns) this.add(table, column)
    this.addColumnsOf(table, rows)
    for (const row of rows) this.addRow(key, inLowerCase(row), by)
  }

  /** Rows with the same `id`, or without one the same `requestid`, are one record when they come from different places. */
  private addRow(table: string, row: Row, by: string) {
    // A look-up that takes the one for the other would find its row here, and none at the company.
    if (row.id && row.id === row.requestid) reportFault(`${by}: ${table} 的记录 ${String(row.id)} 的编号不能与流程编号相同`)
    const rows = entry(this.rows, table, [])
    const key = 'id' in row ? 'id' : 'requestid'
    const isSame = ({ row: other }: Declared) => other[key] === row[key] && (table !== 'selectitem' || other.typeid === row.typeid)
    const same = key in row && rows.find(other => other.by !== by && isSame(other))
    if (!same) return void rows.push({ row, by })
    const differing = Object.keys(row).filter(column => column in same.row && String(same.row[column]) !== String(row[column]))
    if (differing.length) reportFault(`${by} 与 ${same.by} 给 ${table} 的记录 ${String(row[key])} 不同的 ${differing.join()}`)
    Object.assign(same, { row: { ...row, ...same.row }, by })
  }

  /** Makes the tables, or adds to those that are there, and writes the rows. */
  write(db: Database) {
    const existing = new Set(db.all("select lower(name) as name from sqlite_master where type = 'table'").map(table => table.name))
    for (const [table, columns] of this.columns) {
      const there = existing.has(table) ? db.all('select lower(name) as name from pragma_table_info(?)', table).map(one => one.name) : []
      const added = [...columns]
        .filter(([column]) => !there.includes(column))
        .map(([column, type]) => `${name(column)} ${type === 'numeric' ? type : "text default ''"}`)
      if (there.length) for (const column of added) db.define(`alter table ${name(table)} add column ${column}`)
      else db.define(`create table ${name(table)} (${added.join()})`)
    }
    for (const [view, text] of this.views) {
      if (this.columns.has(view)) reportFault(`${view} 既是视图又是表`)
      else db.define(`create view ${name(view)} as ${text}`)
    }
    for (const [table, declared] of this.rows) {
      const rows = declared.map(({ row }) => row)
      db.insert(table, existing.has(table) ? rows.filter(row => !addToStored(db, table, row)) : rows)
    }
  }
}

/** A row with the id of one of the company's records adds to that. */
function addToStored(db: Database, table: string, row: Record<string, any>): boolean {
  if (!row.id) return false
  const keys = table === 'selectitem' && row.typeid ? ['id', 'typeid'] : ['id']
  const equal = (columns: string[]) => columns.map(column => `${name(column)} = ?`)
  const statement = `update ${name(table)} set ${equal(Object.keys(row)).join()} where ${equal(keys).join(' and ')}`
  return db.run(statement, ...Object.values(row), ...keys.map(key => row[key])) > 0
}
