import { toRaw } from 'vue'
import { fieldOf, type Values } from '../records'
import type { Sheet } from './sheet'

/** Stands for the row itself, which was added or removed. */
export const wholeRow = ''

/** A field that was changed, or a row that was added or removed. */
export interface Entry {
  /** The form's data, or a row of `table`. */
  record: Values
  table?: string
  /** Where the row stood: 1 for the last. */
  fromEnd: number
  key: string
  /** What the record held before; nothing of an added row. */
  was?: Values
  removed?: boolean
}

/** What the approver entered, and when: older work must not write over it. */
export class Entries {
  /** The moment of the latest entry. */
  now = 0
  private readonly moments = new WeakMap<Values, Record<string, number>>()

  constructor(private readonly sheet: Sheet) {}

  /** Notes what `write` changes, and gives it. */
  enter(write: () => void): Entry[] {
    const { sheet } = this
    const before = sheet.copies()
    write()
    this.now++
    const data = toRaw(sheet.formData)
    const entriesOf = (record: Values, place: Pick<Entry, 'table' | 'fromEnd'>, removed = false): Entry[] => {
      const was = before.get(record)
      const changed = (key: string) => differs(record[key], was![key]) && !sheet.tables.includes(key)
      const keys = !was || removed ? [wholeRow] : new Set(Object.keys(record).filter(changed).map(fieldOf))
      return [...keys].map(key => ({ record, ...place, key, was, removed }))
    }
    const ofRows = sheet.tables.flatMap(table => {
      const [old, now] = [before.get(data)![table].map(toRaw) as Values[], new Set<Values>(data[table].map(toRaw))]
      const added = [...now].filter(row => !before.has(row)).flatMap(row => entriesOf(row, { table, fromEnd: 0 }))
      return [...added, ...old.flatMap((row, at) => entriesOf(row, { table, fromEnd: old.length - at }, !now.has(row)))]
    })
    const entries = [...entriesOf(data, { fromEnd: 0 }), ...ofRows]
    for (const { record, key } of entries) this.hold(record, key)
    return entries
  }

  /** He holds to the value that stands there, as if he had just entered it. */
  hold(record: Values, key: string) {
    this.moments.set(toRaw(record), { ...this.moments.get(toRaw(record)), [key]: this.now })
  }

  /** Whether he changed this value after that moment; without a key, anything of the record. An id and its text are one. */
  after(moment: number, record: Values, key?: string): boolean {
    const moments = moment < this.now && this.moments.get(toRaw(record))
    if (!moments) return false
    const keys = key === undefined ? Object.keys(moments) : [fieldOf(key)]
    return keys.some(key => (moments[key] ?? 0) > moment)
  }
}

/** Lists differ by their members. */
export const differs = (a: unknown, b: unknown) =>
  Array.isArray(a) && Array.isArray(b) ? a.length !== b.length || a.some((member, n) => toRaw(member) !== toRaw(b[n])) : a !== b
