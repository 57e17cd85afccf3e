import type { Fields } from '../definition/fields'
import type { Opened } from '../definition/form'
import { isNumber } from '../definition/items'
import { alike, columnsOf, same, savedKeys, type Values } from '../records'

export interface ChangeSet {
  idcolumn: 'id'
  tablename: string
  operatetype: 'M' | 'A' | 'D'
  tabletype: 'main' | 'sub'
  columns: Record<string, unknown>[]
}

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
  /** Only what the form names is written: a row may have more columns, and keeps them. */
  const isKnown = (of: Fields, key: string) => key in of || key === 'id' || key === 'requestid'
  const isSame = (of: Fields, key: string, a: unknown, b: unknown) => same(a, b) || (!!of[key] && isNumber(of[key]) && alike(a, b))
  const set = (tablename: string, tabletype: 'main' | 'sub', of: Fields, now: Values, before?: Values): ChangeSet => ({
    idcolumn: 'id',
    tablename,
    operatetype: tabletype === 'main' || now.id ? 'M' : 'A',
    tabletype,
    columns: savedKeys(of, now)
      .filter(key => isKnown(of, key))
      // An added row sends all its columns, but no empty one that the table may not have.
      .filter(key => key === 'id' || (before ? !isSame(of, key, now[key], before[key]) : now[key] || !of[key]?.assumed))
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
