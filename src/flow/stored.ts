import { reactive, toRaw } from 'vue'
import { alike, type ChangeSet, columnsOf, deletion, getChangeData, savedKeys, valuesOf } from './changes'
import type { FormPage } from './form-page'
import type { Values } from './sheet'

type Tables = Record<string, Values[]>
/** A row that a save sent as a new one. */
interface Added {
  table: string
  values: Values
  /** The row of the form that it stands for; none when `submitData` made it. */
  row?: Values
  /** Its save got no answer and may be carried out at any time. */
  unsure?: boolean
  /** The server did not hold it when it was last read. */
  missed?: boolean
}
const reopen = '流程明细已有变化，请返回后重新打开'
const copy = <X>(values: X): X => JSON.parse(JSON.stringify(values))
const withId = (rows: Values[] | undefined, id: string) => rows?.find(row => row.id === id)
const columnOf = (key: string) => key.replace(/_name$/, '')

/** What the server holds of a request, as far as this page knows, and what of it came from here. */
export class Stored {
  /** The server's last reply, as texts. */
  private held: Tables = {}
  /** The same in the shape of the form: what changes are measured by. */
  private snapshot: Values = {}
  /** Every value that was ever sent, by `table id column`. */
  private readonly sent = new Map<string, string[]>()
  private added: Added[] = []
  /** Ids of the rows that saves from here added, and of those that they were to delete. */
  private readonly ours = new Set<string>()
  private readonly deleted = new Set<string>()
  private readonly rowOf = new WeakMap<ChangeSet, Values>()

  /** Others changed what the form was filled from on opening: only a new opening puts that right. */
  private outdated = false

  constructor(private readonly page: FormPage) {}

  /** The request has arrived and stands in the form. */
  arrived(tables: Tables, main: Values) {
    this.held = this.asTexts(tables, main)
    this.snapshot = copy(toRaw(this.page.sheet.formData))
  }

  /** What brings the server to the state of the form. */
  changes(): ChangeSet[] {
    const { sheet, opened } = this.page
    // A row that an earlier attempt deleted and that shows again is a new one by now.
    const back = (table: string, { id }: Values) => this.deleted.has(`${table} ${id}`) && !withId(this.held[table], id)
    const rowsOf = (table: string) => sheet.rows(table).map(row => (back(table, row) ? { ...row, id: '' } : toRaw(row)))
    const sets = getChangeData(opened, toRaw(sheet.formData), this.snapshot, rowsOf, this.rowOf)
    return [...sets, ...this.page.deleted.filter(set => !this.held[set.tablename] || withId(this.held[set.tablename], valuesOf(set).id))]
  }

  /** These, and the deletion of rows that earlier attempts left on the server and that the form does not have. */
  withLeftovers(sets: ChangeSet[]): ChangeSet[] {
    const { formData } = this.page.sheet
    const named = new Set(sets.map(set => `${set.tablename} ${valuesOf(set).id}`))
    const left = (table: string, id: string) =>
      this.ours.has(`${table} ${id}`) && !named.has(`${table} ${id}`) && !withId(formData[table], id)
    const leftovers = Object.entries(this.held).flatMap(([table, rows]) =>
      rows.filter(({ id }) => left(table, id)).map(({ id }) => deletion(table, id)),
    )
    return [...sets, ...leftovers]
  }

  /** These were sent, whatever came of it. */
  remember(sets: ChangeSet[], unsure: boolean) {
    for (const set of sets) {
      const { id, ...values } = valuesOf(set)
      const { tablename: table, operatetype } = set
      if (operatetype === 'A') this.added.unshift({ table, values, row: this.rowOf.get(set), unsure })
      else if (operatetype === 'D') this.deleted.add(`${table} ${id}`)
      else
        for (const key in values) this.sent.set(`${table} ${id} ${key}`, [...(this.sent.get(`${table} ${id} ${key}`) ?? []), values[key]])
    }
  }

  /** Whether the server holds more than this save brought: a slow one has carried out an earlier save after all. */
  async holdsMoreThan(sets: ChangeSet[]): Promise<boolean> {
    return Object.entries(await this.read()).some(([table, rows]) => {
      const own = sets.filter(set => set.tablename === table)
      const count = (type: string) => own.filter(set => set.operatetype === type).length
      if (rows.length !== (this.held[table]?.length ?? 0) + count('A') - count('D')) return true
      return rows.some(row => {
        const before = withId(this.held[table], row.id)
        const meant = before && Object.assign({}, before, ...own.map(valuesOf).filter(({ id }) => id === row.id))
        return meant && Object.keys(row).some(key => !alike(row[key], meant[key]) && this.wasSent(table, row, key))
      })
    })
  }

  /**
   * Reads the request again. What earlier attempts saved only changes what the next one must send, and their rows take the server's ids.
   * What others changed comes into the form, unless it was changed here, too.
   */
  async learn() {
    const { page, held } = this
    const { sheet, opened } = page
    const { maintable, subtable } = opened.mainJson
    const reply = await this.read()
    // What the form made of other tables on opening can't be made again.
    const used = Object.keys(reply).filter(
      table => table !== maintable && !subtable.includes(table) && (opened.steps.load || sheet.tables.includes(table)),
    )
    if (used.some(table => JSON.stringify(reply[table]) !== JSON.stringify(held[table]))) page.refuse(reopen)
    this.findAdded(reply)

    const premises = page.scheduler.premises()
    const theirs = this.takeOver(
      maintable,
      held[maintable]![0]!,
      reply[maintable]![0]!,
      sheet.formData,
      this.snapshot,
      page.originalFormData,
    )
    for (const table of subtable) this.learnRows(table, held[table] ?? [], reply[table] ?? [])
    this.held = reply
    // A loader of the form's own may have read any column.
    this.outdated ||= !page.updated && (page.scheduler.premises() !== premises || (theirs && !!opened.steps.load))
    if (this.outdated) page.refuse('流程数据已有变化，请返回后重新打开')
  }

  private async read(): Promise<Tables> {
    const { tables, main } = await this.page.stored()
    return this.asTexts(tables, main)
  }
  private asTexts(reply: Tables, main: Values): Tables {
    const tables = Object.entries({ ...reply, [this.page.opened.mainJson.maintable]: [main] }).filter(([, rows]) => Array.isArray(rows))
    return Object.fromEntries(tables.map(([table, rows]) => [table, rows.map(row => this.page.sheet.merge({}, row))]))
  }
  private wasSent(table: string, row: Values, key: string) {
    return !!this.sent.get(`${table} ${row.id} ${key}`)?.some(value => alike(value, row[key]))
  }

  /** Tells the rows that saves from here added by their values. */
  private findAdded(reply: Tables) {
    const { page } = this
    const fresh = Object.entries(reply).flatMap(([table, rows]) =>
      rows.filter(({ id }) => !withId(this.held[table], id)).map(stored => ({ table, stored })),
    )
    const found = new Map<Added, string>()
    for (const added of this.added) {
      const { table, values } = added
      const columns = columnsOf(page.sheet.fields, table)
      const keys = savedKeys(columns, values).filter(key => key !== 'requestid' && (key in columns || !page.sheet.tables.includes(table)))
      const at = fresh.findIndex(row => row.table === table && keys.every(key => alike(row.stored[key], values[key])))
      if (at >= 0) found.set(added, fresh.splice(at, 1)[0]!.stored.id)
    }
    const missing = this.added.filter(added => !found.has(added))
    // Rows that nobody here knows could be ours in another shape: better no submission than a row stored twice.
    if (missing.some(({ table, missed }) => !missed && fresh.some(row => row.table === table))) page.refuse(reopen)

    for (const [{ table, row }, id] of found) {
      this.ours.add(`${table} ${id}`)
      if (row && !row.id && page.sheet.formData[table].includes(row)) reactive(row).id = id
    }
    this.added = missing.filter(({ unsure }) => unsure).map(added => ({ ...added, missed: true }))
  }

  private learnRows(table: string, before: Values[], now: Values[]) {
    const { page, snapshot } = this
    const { sheet, originalFormData: original } = page
    const [mine, held] = [sheet.formData[table] as Values[], new Map(before.map(row => [row.id, row]))]
    const others: Values[] = []
    for (const stored of now) {
      const { id } = stored
      const row = () => sheet.merge(sheet.blank(table), stored)
      if (held.has(id))
        this.takeOver(table, held.get(id)!, stored, withId(mine, id), withId(snapshot[table], id), withId(original[table], id))
      else {
        snapshot[table].push(row())
        if (this.ours.has(`${table} ${id}`)) continue
        original[table] = [...original[table].filter((row: Values) => row.id), row()]
        others.push(row())
      }
      held.delete(id)
    }
    const gone = ({ id }: Values) => held.has(id) && !this.deleted.has(`${table} ${id}`)
    if (!others.length && !mine.some(gone)) return
    original[table] = original[table].filter((row: Values) => !gone(row))
    sheet.putRows(table, [...sheet.rows(table).filter(row => !gone(row)), ...others])
  }

  /** Brings what changed on the server from `before` to `now` into the snapshot and, where others changed it, into the form. True when they did. */
  private takeOver(table: string, before: Values, now: Values, mine?: Values, snapshot?: Values, original = snapshot): boolean {
    if (!snapshot || !original) return false
    const { updated, entries } = this.page
    const changed = Object.keys(now).filter(key => JSON.stringify(now[key]) !== JSON.stringify(before[key]))
    const theirs = changed.filter(key => !this.wasSent(table, now, columnOf(key)))
    // A rule's update may have stored what the approver has taken back since.
    const takenBack = (key: string) => updated && mine && entries.after(0, mine, key)
    const untouched = (key: string) => (mine?.[key] ?? '') === (original[key] ?? '') && !takenBack(key)
    for (const key of theirs.filter(key => untouched(key) && untouched(columnOf(key)))) if (mine) mine[key] = now[key]
    for (const key of theirs) original[key] = now[key]
    for (const key of changed) snapshot[key] = now[key]
    return theirs.length > 0
  }
}
