import { reactive, toRaw } from 'vue'
import { alike, type ChangeSet, columnsOf, deletion, getChangeData, savedKeys, valuesOf } from './changes'
import type { FormPage } from '../opened/form-page'
import { copy, type Difference, differences, fieldOf, type Tables, withId } from './readings'
import type { Values } from '../opened/sheet'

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

/** What the server holds of a request, as far as this page knows, and what of it came from here. */
export class Stored {
  /** The request as it would stand had nothing been saved from here: what the form is opened with. */
  base: Tables = {}
  /** The form as it stood at each update that a rule has asked for since the last reading. */
  updates: Values[] = []
  /** A save got no answer; it may still be carried out. */
  unanswered = false
  /** The server's last reply. */
  private held: Tables = {}
  /** The same in the shape of the form: what changes are measured by. */
  private snapshot: Values = {}
  /** Every value that was sent and may yet turn up, by `table id column`. */
  private readonly sent = new Map<string, string[]>()
  /** The values that saves from here replaced, by `table id`. */
  private readonly replaced = new Map<string, Values>()
  private added: Added[] = []
  /** Ids of the rows that saves from here added, and of those that they were to delete. */
  private readonly ours = new Set<string>()
  private readonly deleted = new Set<string>()
  private readonly rowOf = new WeakMap<ChangeSet, Values>()

  constructor(private readonly page: FormPage) {}

  async open() {
    this.base = this.held = await this.page.read()
  }

  /** `base` stands in the form. */
  arrived() {
    this.snapshot = copy(toRaw(this.page.sheet.formData))
    this.track(differences(this.base, this.held))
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
    const left = (table: string, id: string) => this.isOurs(table, id) && !named.has(`${table} ${id}`) && !withId(formData[table], id)
    const leftovers = Object.entries(this.held).flatMap(([table, rows]) =>
      rows.filter(({ id }) => left(table, id)).map(({ id }) => deletion(table, id)),
    )
    return [...sets, ...leftovers]
  }

  /** Whether a save from here added this row. */
  isOurs(table: string, id: string): boolean {
    return this.ours.has(`${table} ${id}`)
  }

  /** These were sent, whatever came of it. */
  remember(sets: ChangeSet[], unsure: boolean) {
    this.unanswered ||= unsure
    for (const set of sets) {
      const { id, ...values } = valuesOf(set)
      const { tablename: table, operatetype } = set
      if (operatetype === 'A') this.added.unshift({ table, values, row: this.rowOf.get(set), unsure })
      else if (operatetype === 'D') this.deleted.add(`${table} ${id}`)
      else
        for (const key in values) this.sent.set(`${table} ${id} ${key}`, [...(this.sent.get(`${table} ${id} ${key}`) ?? []), values[key]])
    }
  }

  /** A rule has the server do something that may write into the request. */
  updating() {
    this.updates.push(copy(toRaw(this.page.sheet.formData)))
  }

  /** Whether the server holds more than this save brought: a slow one has carried out an earlier save after all, or a colleague his. */
  async holdsMoreThan(sets: ChangeSet[]): Promise<boolean> {
    return Object.entries(await this.page.read()).some(([table, rows]) => {
      const own = sets.filter(set => set.tablename === table)
      const count = (type: string) => own.filter(set => set.operatetype === type).length
      if (rows.length !== (this.held[table]?.length ?? 0) + count('A') - count('D')) return true
      return rows.some(row => {
        const before = withId(this.held[table], row.id)
        const saved = Object.assign({}, ...own.map(valuesOf).filter(({ id }) => id === String(row.id)))
        const meant = { ...before, ...saved }
        const byOthers = (key: string) => !this.updates.length && !(fieldOf(key) in saved) && this.isOfForm({ table, id: row.id, key })
        const isMore = (key: string) => !alike(row[key], meant[key]) && (this.wasSent(table, row, key) || byOthers(key))
        return before && Object.keys({ ...meant, ...row }).some(isMore)
      })
    })
  }

  /** Gives a test of whether the request has changed from now on. */
  async watch(): Promise<() => Promise<boolean>> {
    const before = this.updates.length ? await this.page.read() : this.held
    return async () => differences(before, await this.page.read()).some(difference => this.isOfForm(difference))
  }

  /**
   * Reads the request again. What earlier attempts saved only changes what the next one must send, and their rows take the server's ids.
   * Gives what else has changed; `byOthers` when that can be neither an update's doing nor the server's own bookkeeping.
   */
  async learn(): Promise<{ news: Difference[]; byOthers: boolean }> {
    const reply = await this.page.read()
    this.findAdded(reply)
    // What the form does not know, such as the time of the last save, only its own loader can read.
    const matters = (difference: Difference) => this.isOfForm(difference) || this.wasSaved(difference) || this.page.opened.steps.load
    const all = differences(this.held, reply).filter(matters)
    const news = all.filter(difference => !this.wasSaved(difference) && !this.wasUpdated(difference))
    const byOthers = !this.updates.length && news.some(difference => this.isOfForm(difference))
    this.track(all)
    this.rebase(reply, all)
    this.held = reply
    this.updates = []
    if (!this.unanswered) this.sent.clear()
    return { news, byOthers }
  }

  private wasSent(table: string, row: Values, key: string) {
    return !!this.sent.get(`${table} ${row.id} ${key}`)?.some(value => alike(value, row[key]))
  }
  private wasSaved({ table, id, key, now }: Difference): boolean {
    if (key) return this.wasSent(table, now!, fieldOf(key))
    return now ? this.isOurs(table, id) : this.deleted.has(`${table} ${id}`)
  }
  /** Nobody knows what an update writes, but what the form held when it was asked for, or holds now, is no news. */
  private wasUpdated({ table, id, key, now }: Difference): boolean {
    if (!key || !this.updates.length) return false
    return [...this.updates, this.page.sheet.formData].some(data => {
      const record = this.recordIn(data, table, id)
      return record && fieldOf(key) in record && alike(record[fieldOf(key)], now![fieldOf(key)])
    })
  }
  private isOfForm({ table, key }: Difference): boolean {
    const { sheet, opened } = this.page
    if (!key) return sheet.tables.includes(table)
    return fieldOf(key) in (table === opened.mainJson.maintable ? sheet.fields : columnsOf(sheet.fields, table))
  }
  private recordIn(data: Values, table: string, id: string): Values | undefined {
    const { maintable, subtable } = this.page.opened.mainJson
    return table === maintable ? data : subtable.includes(table) ? withId(data[table], id) : undefined
  }

  /** Brings the snapshot in step with the server. */
  private track(changes: Difference[]) {
    const { sheet, opened } = this.page
    for (const { table, id, key, now } of changes) {
      const record = this.recordIn(this.snapshot, table, id)
      if (record && key) sheet.merge(record, { [key]: now![key] })
      else if (!record && now && opened.mainJson.subtable.includes(table)) this.snapshot[table].push(sheet.merge(sheet.blank(table), now))
    }
  }

  /** Takes the saves from here out of a reply. */
  private rebase(reply: Tables, changes: Difference[]) {
    for (const change of changes) {
      const { table, id, key, before } = change
      if (!key) continue
      const { [key]: _, ...others } = this.replaced.get(`${table} ${id}`) ?? {}
      const saved = { [key]: before![key], ...this.replaced.get(`${table} ${id}`) }
      this.replaced.set(`${table} ${id}`, this.wasSaved(change) ? saved : others)
    }
    const rowsOf = (table: string) => {
      const theirs = (reply[table] ?? []).filter(({ id }) => !this.isOurs(table, id))
      const rows = theirs.map(row => ({ ...row, ...this.replaced.get(`${table} ${row.id}`) }))
      for (const [at, row] of (this.base[table] ?? []).entries())
        if (this.deleted.has(`${table} ${row.id}`) && !withId(rows, row.id)) rows.splice(at, 0, row)
      return rows
    }
    this.base = Object.fromEntries(Object.keys({ ...this.base, ...reply }).map(table => [table, rowsOf(table)]))
  }

  /** Tells the rows that saves from here added by their values. */
  private findAdded(reply: Tables) {
    const { page } = this
    const fresh = differences(this.held, reply).filter(({ before }) => !before)
    const found = new Map<Added, string>()
    for (const added of this.added) {
      const { table, values } = added
      const columns = columnsOf(page.sheet.fields, table)
      const keys = savedKeys(columns, values).filter(key => key !== 'requestid' && (key in columns || !page.sheet.tables.includes(table)))
      const at = fresh.findIndex(row => row.table === table && keys.every(key => alike(row.now![key], values[key])))
      if (at >= 0) found.set(added, fresh.splice(at, 1)[0]!.id)
    }
    const missing = this.added.filter(added => !found.has(added))
    // Rows that nobody here knows could be ours in another shape: better no submission than a row stored twice.
    if (missing.some(({ table, missed }) => !missed && fresh.some(row => row.table === table)))
      page.refuse('流程明细已有变化，请返回后重新打开')

    for (const [{ table, row }, id] of found) {
      this.ours.add(`${table} ${id}`)
      if (row && !row.id && page.sheet.formData[table].includes(row)) reactive(row).id = id
    }
    this.added = missing.filter(({ unsure }) => unsure).map(added => ({ ...added, missed: true }))
  }
}
