import { toRaw } from 'vue'
import type { Sheet, Values } from './sheet'

/** Stands for the row itself, which was added or removed. */
export const wholeRow = ''

/** What the approver entered, and when: older work must not write over it. */
export class Entries {
  /** The moment of the latest entry. */
  now = 0
  private readonly moments = new WeakMap<Values, Record<string, number>>()

  constructor(private readonly sheet: Sheet) {}

  /** Notes what `write` changes. */
  enter(write: () => void) {
    const before = this.sheet.copies()
    write()
    this.now++
    const mark = (record: Values, key: string) => this.moments.set(record, { ...this.moments.get(record), [key]: this.now })
    for (const record of this.sheet.records()) {
      const copy = before.get(record)
      before.delete(record)
      if (!copy) mark(record, wholeRow)
      else for (const key in record) if (differs(record[key], copy[key]) && !this.sheet.tables.includes(key)) mark(record, key)
    }
    for (const removed of before.keys()) mark(removed, wholeRow)
  }

  /** Whether he changed this value after that moment; without a key, anything of the record. An id and its text are one. */
  after(moment: number, record: Values, key?: string): boolean {
    const moments = moment < this.now && this.moments.get(toRaw(record))
    if (!moments) return false
    const keys = key === undefined ? Object.keys(moments) : [key, key.replace(/(_name|FileList)$/, '')]
    return keys.some(key => (moments[key] ?? 0) > moment)
  }
}

/** Lists differ by their members. */
export const differs = (a: unknown, b: unknown) =>
  Array.isArray(a) && Array.isArray(b) ? a.length !== b.length || a.some((member, n) => toRaw(member) !== toRaw(b[n])) : a !== b
