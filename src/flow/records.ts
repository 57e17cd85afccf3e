import { type Fields } from './definition/fields'
import { minus } from './definition/values'

/** A form's data, a row, or what the server holds of them. */
export type Values = Record<string, any>

/** A reading of a request: its rows as the server holds them, by table. */
export type Tables = Record<string, Values[]>

/** A value that differs between two readings or, without `key`, a row that only one of them has. */
export interface Difference {
  table: string
  id: string
  key?: string
  before?: Values
  now?: Values
}

export const copy = <X>(values: X): X => JSON.parse(JSON.stringify(values))
/** The same record with other values. */
export const mapValues = (values: Values, write: (value: unknown, key: string) => unknown): Values =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, write(value, key)]))
export const withId = (rows: Values[] | undefined, id: string) => rows?.find(row => String(row.id) === String(id))
/** The field that a text or a list of attachments belongs to. */
export const fieldOf = (key: string) => key.replace(/(_name|FileList)$/, '')

const companion = /_name|FileList/
/** 5 and "5" are the same; empty and 0 are not. */
export const same = (a: unknown, b: unknown) => a === b || (a !== '' && b !== '' && typeof a !== typeof b && Number(a) === Number(b))
/** 2026/1/5, 2026-01-05 and 2026-01-05T00:00:00.0 are one moment. */
function momentOf(text: string): string | undefined {
  const parts = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[ T](\d{1,2}):(\d{2})(?::(\d{2})(?:\.0+)?)?)?$/.exec(text)?.slice(1)
  return parts?.map(part => (part ?? '').padStart(2, '0')).join()
}
/** As the server may write a value in its own way: 5.00 for 5, a date with its time, other line ends, or without blanks around it. */
export function alike(a: unknown, b: unknown): boolean {
  const textOf = (value: unknown) => {
    const text = String((value as string | undefined) ?? '')
      .replaceAll('\r\n', '\n')
      .trim()
    return momentOf(text) ?? text
  }
  const [one, other] = [textOf(a), textOf(b)]
  return one === other || (isDecimal(one) && isDecimal(other) && minus(one, other) === '0')
}
const isDecimal = (text: string) => /^-?\d+(\.\d+)?(e[+-]?\d{1,3})?$/i.test(text)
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
