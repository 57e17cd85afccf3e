import { reactive, toRaw } from 'vue'
import { entered } from '../definition/items'
import { columnsOf, fieldOf, type Values } from '../records'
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

/** A change that no watcher has followed yet. */
interface Change {
  /** The moment to which it belongs: what a rule writes, to that at which the rule became due. */
  since: number
  /** The approver made it. It counts also when the value is again the one that watchers know. */
  isEntry: boolean
}
/** By record and field. Of the form's data, a table's name stands for anything in it, and `''` for anything at all. */
type Changes = Map<Values, Map<string, Change>>

/** What the approver entered, and when: older work must not write over it. */
export class Entries {
  /** The moment of the latest entry. */
  now = 0
  private readonly moments = new WeakMap<Values, Record<string, number>>()
  private changes: Changes = new Map()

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
    for (const { record, key, table } of entries) {
      if (key in record) record[key] = entered(table ? columnsOf(sheet.fields, table)[key] : sheet.fields[key], record[key])
      this.hold(record, key)
      this.note({ since: this.now, isEntry: true }, record, key, table)
    }
    return entries
  }

  /** He holds to the value that stands there, as if he had just entered it. */
  hold(record: Values, key: string) {
    reactive(this.sheet.unfilled).delete(toRaw(record))
    this.moments.set(toRaw(record), { ...this.moments.get(toRaw(record)), [key]: this.now })
  }

  /** A value or the rows of a table have changed. */
  note({ since, isEntry }: Change, record: Values, key: string, table = key) {
    const data = toRaw(this.sheet.formData)
    for (const [of, name] of [
      [toRaw(record), fieldOf(key)],
      [data, table],
      [data, ''],
    ] as const) {
      const changes = this.changes.get(of) ?? new Map<string, Change>()
      const before = changes.get(name) ?? { since, isEntry }
      this.changes.set(of, changes.set(name, { since: Math.max(since, before.since), isEntry: isEntry || before.isEntry }))
    }
  }
  takeChanges(): Changes {
    const { changes } = this
    this.changes = new Map()
    return changes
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
