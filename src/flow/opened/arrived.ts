import { toRaw } from 'vue'
import type { Fields } from '../definition/fields'
import { isNumber } from '../definition/items'
import { columnsOf, fieldOf, type Values } from '../records'
import type { Sheet } from './sheet'

/** What a request held when it arrived. */
export class Arrived {
  private readonly records = new Map<Values, { fields: Fields; held: Values; path: string }>()
  private readonly filled: Set<string>

  constructor(
    private readonly sheet: Sheet,
    /** What layouts open, at this node or others of its workflow. */
    private readonly entered: Set<string>,
    /** Somebody has sent it back, so that the applicant may have corrected what others had worked out their values from. */
    readonly isReturned: boolean,
  ) {
    const { formData, fields } = sheet
    const copies = sheet.copies()
    const saved = sheet.tables.filter(table => fields[table]!.saved !== false)
    const note = (record: Values, fields: Fields, path = '') =>
      this.records.set(toRaw(record), { fields, path, held: copies.get(toRaw(record))! })
    note(formData, fields)
    for (const table of saved) for (const row of formData[table]) note(row, columnsOf(fields, table), `${table}.`)
    this.filled = new Set(saved.filter(table => sheet.rows(table).length))
  }

  /** Whether the server has a place for this value. */
  isSaved(record: Values, key: string): boolean {
    const known = this.records.get(record)
    return !!known && known.fields[fieldOf(key)]?.saved !== false
  }

  /**
   * Whether a value, or which rows a table has, was worked out from what may have changed since: it is no longer good. What somebody can enter
   * is, unless rules keep it from everybody for this request.
   */
  isOutdated(key: string, record?: Values): boolean {
    if (!this.isReturned) return false
    const path = (record ? this.records.get(record)!.path : '') + fieldOf(key)
    const ruled = this.sheet.ruled(path, record)
    return ruled === 'out' || (!ruled && !this.entered.has(path))
  }

  /** Whether something is stored there; an id and its text are one value. */
  holds(record: Values, key: string): boolean {
    const { held } = this.records.get(record)!
    const field = fieldOf(key)
    return (!!held[field] && !this.awaits(record, field)) || !!held[`${field}_name`] || !!held[`${field}FileList`]?.length
  }

  /**
   * Whether a number is still to be worked out: it is stored as 0, and nobody enters it. Such a 0 is nothing yet, and gives way to a number.
   * After a return it may as well have been worked out, and is outdated.
   */
  awaits(record: Values, key: string): boolean {
    const { fields, held, path } = this.records.get(toRaw(record)) ?? {}
    const field = fields?.[key]
    if (this.isReturned || !field || !isNumber(field) || !held![key] || Number(held![key]) !== 0) return false
    return !this.entered.has(path + key) && this.sheet.ruled(path + key, record) !== 'open'
  }

  /** Whether nothing is there, or only such a 0. */
  lacks(record: Values, key: string): boolean {
    return !record[key] || (this.awaits(record, key) && this.stands(record, key))
  }

  /** What is stored there. */
  held(record: Values, key: string): unknown {
    return this.records.get(toRaw(record))?.held[key]
  }

  /** Whether the value is still the one that arrived. */
  stands(record: Values, key: string): boolean {
    return this.held(record, key) === record[key]
  }

  /** Whether rows of this table are stored. */
  hasRows(table: string): boolean {
    return this.filled.has(table)
  }
}
