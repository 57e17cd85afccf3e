import type { Fields } from './fields'
import type { Opened } from './form'

export interface ChangeSet {
  idcolumn: 'id'
  tablename: string
  operatetype: 'M' | 'A' | 'D'
  tabletype: 'main' | 'sub'
  columns: Record<string, unknown>[]
}

const companion = /_name|FileList/
const same = (a: unknown, b: unknown) => a === b || (a !== '' && b !== '' && typeof a !== typeof b && Number(a) === Number(b))
const column = (key: string, value: unknown) => ({ fieldtype: 'String', [key]: value ?? '', setnull: '0' })

export const deletion = (tablename: string, id: string): ChangeSet => ({
  idcolumn: 'id',
  tablename,
  operatetype: 'D',
  tabletype: 'sub',
  columns: [column('id', id)],
})

/** What the approver and the rules changed since the request arrived. */
export function getChangeData(
  opened: Opened,
  data: Record<string, any>,
  saved: Record<string, any>,
  rowsOf: (table: string) => any[],
): ChangeSet[] {
  const unsaved = (fields: Fields, key: string) => companion.test(key) || fields[key]?.saved === false
  const set = (
    tablename: string,
    operatetype: 'M' | 'A',
    tabletype: 'main' | 'sub',
    fields: Fields,
    now: any,
    before?: any,
  ): ChangeSet => ({
    idcolumn: 'id',
    tablename,
    operatetype,
    tabletype,
    columns: Object.keys(now)
      .filter(key => !(fields[key]?.type === 'table') && !unsaved(fields, key) && (key === 'id' || !before || !same(now[key], before[key])))
      .map(key => column(key, now[key])),
  })
  const sets = opened.mainJson.subtable.flatMap(table => {
    const field = opened.fields[table]!
    const columns = field.type === 'table' && 'columns' in field ? field.columns : {}
    return rowsOf(table).map(row =>
      set(table, row.id ? 'M' : 'A', 'sub', columns, row, row.id && saved[table]?.find((old: any) => old.id === row.id)),
    )
  })
  return [...sets, set(opened.mainJson.maintable, 'M', 'main', opened.fields, data, saved)].filter(set => set.columns.length > 1)
}
