import type { Fields } from '../definition/fields'
import { isNumber, type Option } from '../definition/items'
import { plus } from '../definition/values'
import { mapValues, type Values } from '../records'

/* A company's server holds the same request in other shapes than the forms write it. Whoever opens it meets one shape only. */

const otherSpelling = /^-?(\.\d+|\d+\.\d{2,}0|\d+(\.\d+)?e[+-]?\d{1,3})$/i

/** What a server sends as a text: it may have blanks up to the length of its column. A flag may come as true or false. */
export const textOf = (value: unknown) =>
  String((typeof value === 'boolean' ? Number(value) : (value as string | undefined)) ?? '').replace(/ +$/, '')

/** A record that a look-up found. Many servers leave out what is empty. */
export const found = (record: Values): Values =>
  new Proxy(mapValues(record, textOf), { get: (values, key) => (key in values || typeof key === 'symbol' ? Reflect.get(values, key) : '') })

/** Option lists, by what they were asked for. */
export const optionsIn = (lists: Record<string, Option[]> | null) =>
  lists && mapValues(lists, list => (list as Option[] | null)?.map(option => mapValues({ ...option }, textOf)))

/** The same, and a number as the forms write it: a server may send 5000.0000, .5 or 1.2E7, and a whole number as 2.0. */
export function inOneSpelling(field: Fields[string] | undefined, value: unknown): unknown {
  if (typeof value !== 'string') return typeof value === 'boolean' ? textOf(value) : value
  const text = textOf(value)
  if (!field || !isNumber(field)) return text
  return otherSpelling.test(text) || (field.type === 'Integer' && /^-?\d+\.0+$/.test(text)) ? plus(text) : text
}

/** What a row has without anybody having filled it. */
export const isGiven = (columns: Fields, key: string) =>
  key === 'id' || key === 'requestid' || columns[key]?.type === 'memo' || (!!columns[key] && 'numbered' in columns[key])

/** Computers store a line for a table without rows, or one where a form ends with an empty line. */
export const holdsNothing = (columns: Fields, row: Values) =>
  Object.entries(row).every(([key, value]) => isGiven(columns, key) || Number(value) === 0)
