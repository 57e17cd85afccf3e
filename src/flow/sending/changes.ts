import type { Fields } from '../definition/fields'
import type { Opened } from '../definition/form'
import { minus } from '../definition/values'

export interface ChangeSet {
  idcolumn: 'id'
  tablename: string
  operatetype: 'M' | 'A' | 'D'
  tabletype: 'main' | 'sub'
  columns: Record<string, unknown>[]
}
type Values = Record<string, any>

const companion = /_name|FileList/
/** 5 and "5" are the same; empty and 0 are not. */
export const same = (a: unknown, b: unknown) => a === b || (a !== '' && b !== '' && typeof a !== typeof b && Number(a) === Number(b))
/** As the server may write a value in its own way: 5.00 for 5, or without blanks around it. */
export function alike(a: unknown, b: unknown): boolean {
  const [one, other] = [a, b].map(value => String((value as string | undefined) ?? '').trim()) as [string, string]
  return one === other || (isDecimal(one) && isDecimal(other) && minus(one, other) === '0')
}
const isDecimal = (text: string) => /^-?\d+(\.\d+)?(e[+-]?\d{1,3})?$/i.test(text)
const column = (key: string, value: unknown) => ({ fieldtype: 'String', [key]: value ?? '', setnull: '0' })

export const deletion = (tablename: string, id: string): ChangeSet => ({
  idcolumn: 'id',
  tablename,
  operatetype: 'D',
  tabletype: 'sub',
  columns: [column('id', id)],
})

/** What a change set writes, by column. */
export function valuesOf({ columns }: ChangeSet): Values {
  const { fieldtype: _, setnull: __, ...values } = Object.assign({}, ...columns)
  return values
}

/** The keys of a record that are columns of its table. */
export const savedKeys = (fields: Fields, values: Values) =>
  Object.keys(values).filter(key => !companion.test(key) && fields[key]?.type !== 'table' && fields[key]?.saved !== false)

/** Refuses a field whose value would be dropped on its way to the server, or be taken for a part of the change set. */
export function checkKeys(table: string, fields: Fields) {
  for (const [key, field] of Object.entries(fields)) {
    if (field.saved === false) continue
    if ('columns' in field) checkKeys(key, field.columns)
    else if (companion.test(key) || key === 'fieldtype' || key === 'setnull')
      throw new Error(`${table}.${key} could never be saved: give it { saved: false }`)
  }
}

export function columnsOf(fields: Fields, table: string): Fields {
  const field = fields[table]
  return field && 'columns' in field ? field.columns : {}
}

/** What the approver and the rules changed against `saved`. `rowOf` learns which row each set stands for. */
export function getChangeData(
  opened: Opened,
  data: Values,
  saved: Values,
  rowsOf: (table: string) => Values[],
  rowOf: WeakMap<ChangeSet, Values>,
): ChangeSet[] {
  const { fields, mainJson, items } = opened
  /** An assumed column that the record lacks: the server would refuse the whole save for it. */
  const lacks = (table: string, column: string) =>
    (items.find(({ key }) => key === table)?.subItemsList ?? items).some(({ key, absent }) => absent && key === column)
  const set = (tablename: string, tabletype: 'main' | 'sub', of: Fields, now: Values, before?: Values): ChangeSet => ({
    idcolumn: 'id',
    tablename,
    operatetype: tabletype === 'main' || now.id ? 'M' : 'A',
    tabletype,
    columns: savedKeys(of, now)
      // An added row sends all its columns, but no empty one that the table may not have.
      .filter(key => key === 'id' || (before ? !same(now[key], before[key]) : now[key] || !of[key]?.assumed))
      .filter(key => !lacks(tablename, key))
      .map(key => column(key, now[key])),
  })
  const rows = mainJson.subtable.flatMap(table => {
    const before = new Map<string, Values>(saved[table]?.map((row: Values) => [row.id, row]))
    return rowsOf(table).map(row => {
      const changes = set(table, 'sub', columnsOf(fields, table), row, row.id ? before.get(row.id) : undefined)
      rowOf.set(changes, row)
      return changes
    })
  })
  return [...rows, set(mainJson.maintable, 'main', fields, data, saved)].filter(({ columns }) => columns.length > 1)
}
