import { markRaw, toRaw } from 'vue'
import type { Fields } from '../definition/fields'
import type { Opened } from '../definition/form'
import { emptyData, isChoice, type Item } from '../definition/items'
import { isGiven } from './received'
import { columnsOf, type Values } from '../records'
import type { Claims } from './claims'
import type { Seen, View } from './view'

/** The form as it shows: its values, and which fields are visible, open and required. */
export class Sheet {
  items!: Item[]
  readonly formData: Values = {}
  readonly fields: Fields
  /** The keys of the sub-tables. */
  readonly tables: string[]
  /** Stored rows that were taken away, and are to go on the server too. */
  discarded: { table: string; id: string }[] = []
  /** Stored lines with nothing in them that are there for the approver. Until he enters something, no rule knows of them, and nothing is required. */
  readonly unfilled = new Set<Values>()
  /** While there is one, each change of how fields show adds to it what takes that change back. */
  journal?: (() => void)[]
  /** Nothing of it can be saved: no rule opens a field any more. */
  readOnly = false
  /** What the opening has made of a request that has come back: it is read beside the values. */
  claims?: Claims
  /** The form has a view of its own, which may draw what is hidden among the fields. */
  private readonly ownView: boolean
  /** What rules have said of how whole fields and columns show. */
  private looks: Record<string, Partial<Item>> = {}
  /** What single cells have of their own, by row. */
  private readonly own = new Map<object, Record<string, Partial<Item>>>()
  /** The rows of which rules have said so lately; `undefined` for anything else. */
  private restyled = markRaw(new Set<Values | undefined>())

  constructor(
    opened: Opened,
    readonly requestid: string,
  ) {
    this.fields = opened.fields
    this.ownView = !!opened.view
    this.tables = opened.items.filter(item => item.subItemsList).map(item => item.key)
    this.reset(opened.items)
  }

  /** An empty form of these items. */
  reset(items: Item[]) {
    this.items = items
    this.discarded = []
    this.own.clear()
    this.unfilled.clear()
    this.looks = {}
    for (const key in this.formData) delete this.formData[key]
    Object.assign(this.formData, emptyData(this.fields))
    for (const table of this.tables) this.formData[table] = [this.blank(table)]
    if (this.readOnly) this.close()
  }

  /** A field, a table, or a column of one written `table.column`. */
  item(key: string): Item {
    const [first, column] = key.split('.') as [string, string?]
    const item = this.items.find(item => item.key === first)
    const found = column ? item?.subItemsList?.find(item => item.key === column) : item
    if (!found) throw new Error(`no field ${key}`)
    return found
  }

  private isUnfilled(row: Values) {
    return this.unfilled.size > 0 && this.unfilled.has(toRaw(row))
  }

  /** The columns of a table as they show in this row. */
  cells(table: string, row: Values): Item[] {
    const columns = this.item(table).subItemsList!
    if (this.isUnfilled(row)) return columns.map(column => ({ ...column, required: false }))
    const own = this.own.get(toRaw(row))
    return own ? columns.map(column => (own[column.key] ? { ...column, ...own[column.key] } : column)) : columns
  }

  /** The table of a row; nothing for the form's own values. */
  private tableOf(row: Values) {
    return this.items.find(item => item.subItemsList && this.formData[item.key].includes(row))
  }

  /** A field or cell as it shows by now: what `cells` gives is a copy where the row has something of its own. */
  latest(item: Item, record: Values): Item {
    const table = this.tableOf(record)
    return (table && this.cells(table.key, record).find(({ key }) => key === item.key)) ?? item
  }

  /** Changes how fields show; with a row, how columns show in this row only. */
  set(keys: readonly string[], look: Partial<Item>, row?: Values) {
    if (this.readOnly) look = { ...look, disabled: true }
    for (const key of keys) {
      if (this.isAbsent(key, row)) continue
      this.restyled.add(toRaw(row))
      if (row) {
        const own = this.own.get(toRaw(row)) ?? {}
        this.own.set(toRaw(row), { ...own, [key]: { ...own[key], ...look } })
        this.journal?.push(() => this.own.set(toRaw(row), own))
        continue
      }
      this.assign(this.item(key), look)
      this.assign((this.looks[key] ??= {}), look)
      const column = key.split('.')[1]
      // What is said of a whole column holds in every row.
      if (column) for (const own of this.own.values()) if (own[column]) this.assign(own[column], look, 'remove')
    }
  }

  /** What rules have made of a field, table or `table.column` for this request: open to be entered, or out of everybody's reach. */
  ruled(path: string, row?: Values): 'open' | 'out' | undefined {
    const [first, column] = path.split('.') as [string, string?]
    if (column && this.ruled(first) === 'out') return 'out'
    const own = column && row && this.own.get(toRaw(row))?.[column]
    const items = column ? this.item(first).subItemsList! : this.items
    const item = { ...items.find(({ key }) => key === (column ?? first)), ...own }
    const { isHidden, disabled } = { ...this.looks[path], ...own }
    // What a layout opens and hides is for a rule to show.
    if (item.isHidden ? isHidden || !item.disabled : disabled) return 'out'
    return disabled === false ? 'open' : undefined
  }

  /** Of what rules have said how it shows, since the last time. */
  takeRestyled() {
    const { restyled } = this
    this.restyled = markRaw(new Set())
    return restyled
  }

  /** Closes every field and cell for good. */
  close() {
    this.readOnly = true
    const columns = this.items.flatMap(item => item.subItemsList ?? [])
    for (const item of [...this.items, ...columns, ...[...this.own.values()].flatMap(Object.values)]) item.disabled = true
  }

  private isAbsent(key: string, row?: Values): boolean {
    if (!row) return !!this.item(key).absent
    return !!this.tableOf(row)?.subItemsList!.find(column => column.key === key)?.absent
  }

  private assign(item: Values, look: Values, remove?: 'remove') {
    for (const flag in look) {
      const [had, value] = [flag in item, item[flag]]
      this.journal?.push(() => (had ? (item[flag] = value) : delete item[flag]))
      if (remove) delete item[flag]
      else item[flag] = look[flag]
    }
  }

  /** The form's data and all its rows, as they are and unobserved. */
  records(): Values[] {
    const data = toRaw(this.formData)
    return [data, ...this.tables.flatMap(table => data[table].map(toRaw))]
  }

  /** What each of them holds now. */
  copies(): Map<Values, Values> {
    const copy = (record: Values) => {
      const values = { ...record }
      for (const key in values) if (Array.isArray(values[key])) values[key] = [...values[key]]
      return values
    }
    return new Map(this.records().map(record => [record, copy(record)]))
  }

  blank(table: string): Values {
    return { ...emptyData(columnsOf(this.fields, table)), requestid: this.requestid }
  }

  /** A line to add below the others. */
  next(table: string): Values {
    const row = this.blank(table)
    const rows: Values[] = this.formData[table]
    for (const [key, column] of Object.entries(columnsOf(this.fields, table)))
      if ('numbered' in column) row[key] = String(Math.max(rows.length, ...rows.map(other => parseInt(other[key]) || 0)) + 1)
    return row
  }

  /** The rows of a table. A line that nobody filled, such as the one that an empty table starts with, is none. */
  rows(table: string): Values[] {
    const rows: Values[] = this.formData[table]
    if (rows.some(row => this.isUnfilled(row))) return rows.filter(row => !this.isUnfilled(row))
    if (rows.every(({ id }) => id)) return rows
    const blank = this.blank(table)
    const columns = columnsOf(this.fields, table)
    const isBlank = (row: Values) =>
      Object.entries(row).every(([key, value]) => isGiven(columns, key) || String(value ?? '') === String(blank[key] ?? ''))
    return rows.filter(row => row.id || !isBlank(row))
  }

  /** The rows that show. A table that nobody may fill has no line for it, and a row of which every cell is hidden is none. */
  lines(table: string): Values[] {
    const all: Values[] = this.formData[table]
    const lines = this.item(table).disabled && !all.some(row => this.isUnfilled(row)) ? this.rows(table) : all
    return lines.filter(row => this.cells(table, row).some(({ isHidden }) => !isHidden))
  }

  /** Whether a field or cell may be on the screen. */
  draws({ key, type, isHidden }: Item): boolean {
    return !isHidden || (this.ownView && type !== 'memo' && key !== 'id' && key !== 'requestid')
  }

  /** All that the approver sees, as a text that can be kept and compared. */
  view(): string {
    const seen = (items: Item[], values: Values): Seen[] =>
      items
        .filter(item => item.type !== 'table' && this.draws(item))
        .map(({ key, label, tips, htmltype }) => {
          const name = htmltype === '7' ? '附件' : values[`${key}_name`]
          const aside = this.claims?.aside(values, key)
          const beside = aside && `${aside.words}：${aside.values[`${key}_name`] || aside.values[key]}`
          return { key, label, tips: beside ? [tips, beside].join('\n') : tips, name, value: values[key] }
        })
    const linesOf = (table: string) => this.lines(table).map(row => ({ id: row.id, cells: seen(this.cells(table, row), row) }))
    const tables = this.items.filter(item => item.type === 'table' && this.draws(item))
    const view: View = {
      fields: seen(this.items, this.formData),
      tables: tables.map(({ key, label }) => ({ key, label, lines: linesOf(key) })),
    }
    return JSON.stringify(view)
  }

  /** Whether anything can be entered or pressed, be it in one row only. */
  get takesEntries(): boolean {
    const columns = this.items.flatMap(item => item.subItemsList ?? [])
    const cells = [...this.own.values()].flatMap(Object.values<Partial<Item>>)
    return [...this.items, ...columns, ...cells].some(
      ({ type, disabled, isHidden }) => disabled === false || (type === 'button' && !isHidden && !this.readOnly),
    )
  }

  /** The choices that are open, be it in one row only. */
  choices(): Item[] {
    const rows = [...this.own.values()]
    return this.items
      .flatMap(item => [item, ...(item.subItemsList ?? [])])
      .filter(item => isChoice(item) && (!item.disabled || rows.some(own => own[item.key]?.disabled === false)))
  }

  /** New rows of these values. */
  setRows(table: string, rows: Values[]) {
    this.putRows(
      table,
      rows.map(row => this.merge(this.blank(table), row)),
    )
  }

  /** These very rows. One that shows is not deleted. */
  putRows(table: string, rows: Values[]) {
    this.formData[table] = rows.length ? rows : [this.blank(table)]
    const ids = new Set(rows.map(row => row.id))
    this.discarded = this.discarded.filter(row => row.table !== table || !ids.has(row.id))
  }

  /** Takes a row away, on the server too when it is stored there. */
  remove(table: string, row: Values) {
    const rows: Values[] = this.formData[table]
    const at = rows.indexOf(row)
    if (at < 0) return
    this.discard(table, row)
    rows.splice(at, 1, ...(rows.length > 1 ? [] : [this.blank(table)]))
  }

  discard(table: string, { id }: Values) {
    if (id && this.fields[table]!.saved !== false) this.discarded.push({ table, id })
  }

  /** Writes a record into the form or a row. Everything is held as text; nothing there is ''. */
  merge(into: Values, record: Values): Values {
    for (const [key, value] of Object.entries(record)) into[key] = typeof value === 'object' && value ? value : String(value ?? '')
    return into
  }
}
