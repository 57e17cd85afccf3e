import { reactive, toRaw } from 'vue'
import { type ChangeSet, deletion, getChangeData, valuesOf } from './changes'
import { alike, columnsOf, copy, type Difference, fieldOf, savedKeys, type Tables, type Values, withId } from '../records'
import type { FormPage } from '../opened/form-page'
import { carriedOut, differences } from './readings'

/** What became of a save. */
type Answer = 'saved' | 'refused' | 'none'

/** A row that a save sent as a new one. */
interface Added {
  table: string
  values: Values
  /** The row of the form that it stands for. */
  row?: Values
  /** Without an answer, its save may be carried out at any time. */
  answer: Answer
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
  /** Changes of others with which the form has not been opened yet. */
  news: Difference[] = []
  /** The request has come to him anew. */
  private isNew = false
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
    this.news = []
  }

  /** `base` stands in the form. */
  arrived() {
    this.snapshot = copy(toRaw(this.page.sheet.formData))
    this.track(differences(this.base, this.held))
  }

  /** What brings the server to the state of the form. */
  changes(): ChangeSet[] {
    const { sheet, deleted } = this.page
    const isStored = (set: ChangeSet) => !this.held[set.tablename] || withId(this.held[set.tablename], valuesOf(set).id)
    return [...this.setsFor(toRaw(sheet.formData), table => sheet.rows(table)), ...deleted.filter(isStored)]
  }
  private setsFor(data: Values, rows: (table: string) => Values[]): ChangeSet[] {
    // A row that an earlier attempt deleted and that shows again is a new one by now.
    const back = (table: string, { id }: Values) => this.deleted.has(`${table} ${id}`) && !withId(this.held[table], id)
    const rowsOf = (table: string) => rows(table).map(row => (back(table, row) ? { ...row, id: '' } : toRaw(row)))
    return getChangeData(this.page.opened, data, this.snapshot, rowsOf, this.rowOf)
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

  /** What brings the server to the state of the form only where saves from here have changed it: they were made for a decision that was not taken. */
  leftovers(): ChangeSet[] {
    const { sheet, opened } = this.page
    const { maintable } = opened.mainJson
    const undone = (table: string, now: Values, stored: Values = now): Values => {
      const keys = Object.keys(this.replaced.get(`${table} ${now.id}`) ?? {})
      return { ...stored, ...Object.fromEntries(keys.map(key => [key, now[key]])) }
    }
    const rowsOf = (table: string) =>
      sheet.rows(table).flatMap(row => (row.id ? undone(table, row, withId(this.snapshot[table], row.id)) : []))
    return this.withLeftovers(this.setsFor(undone(maintable, sheet.formData, this.snapshot), rowsOf))
  }

  /** Whether a save from here added this row. */
  isOurs(table: string, id: string): boolean {
    return this.ours.has(`${table} ${id}`)
  }

  /** Rows were stored whose ids nobody here knows yet. */
  get expectsRows(): boolean {
    return this.added.some(({ answer }) => answer === 'saved')
  }

  /** These were sent. What was answered belongs to what the server holds from now on. */
  remember(sets: ChangeSet[], answer: Answer) {
    this.unanswered ||= answer === 'none'
    for (const set of sets) {
      const { id, ...values } = valuesOf(set)
      const { tablename: table, operatetype } = set
      if (operatetype === 'A') this.added.unshift({ table, values, row: this.rowOf.get(set), answer })
      else if (operatetype === 'D') this.deleted.add(`${table} ${id}`)
      else this.noteSent(table, id, values)
    }
    if (answer === 'saved') this.hold(carriedOut(this.held, sets))
  }
  private noteSent(table: string, id: string, values: Values) {
    for (const key in values) {
      const place = `${table} ${id} ${key}`
      this.sent.set(place, [...(this.sent.get(place) ?? []), values[key]])
    }
  }

  /** The request was sent on with what was saved from here, and has come back: all of it is the request's own by now, but for what may still arrive. */
  giveAway() {
    for (const own of [this.replaced, this.ours, this.deleted]) own.clear()
    this.added = this.added.filter(({ answer }) => answer === 'none')
    this.base = this.held
    this.isNew = true
  }

  /** The form must be opened anew to show what the server holds. */
  get isAhead(): boolean {
    return this.isNew || this.news.length > 0
  }
  caughtUp() {
    this.isNew = false
    this.news = []
  }

  /** A rule has the server do something that may write into the request. */
  updating() {
    this.updates.push(copy(toRaw(this.page.sheet.formData)))
  }

  /** Whether the server holds more than the save just answered brought: a slow one has carried out an earlier save after all, or a colleague his. */
  async holdsMoreThan(sets: ChangeSet[]): Promise<boolean> {
    return Object.entries(await this.page.read()).some(([table, rows]) => {
      const own = sets.filter(set => set.tablename === table)
      if (rows.length !== (this.held[table]?.length ?? 0) + own.filter(set => set.operatetype === 'A').length) return true
      return rows.some(row => {
        const meant = withId(this.held[table], row.id)
        const saved = Object.assign({}, ...own.map(valuesOf).filter(({ id }) => id === String(row.id)))
        const byOthers = (key: string) => !this.updates.length && !(fieldOf(key) in saved) && this.isOfForm({ table, id: row.id, key })
        const isMore = (key: string) => !alike(row[key], meant![key]) && (this.wasSent(table, row, key) || byOthers(key))
        return meant && Object.keys({ ...meant, ...row }).some(isMore)
      })
    })
  }

  /** Gives a test of whether the request has changed from now on. */
  async watch(): Promise<() => Promise<boolean>> {
    const before = this.updates.length ? await this.page.read() : this.held
    return async () => differences(before, await this.page.read()).some(difference => this.isOfForm(difference))
  }

  /**
   * Reads the request again, and notes what has changed. What earlier attempts saved is no news: it only changes what the next one must
   * send, and their rows take the server's ids.
   */
  async learn() {
    const { page } = this
    const reply = await page.read()
    this.findAdded(reply)
    const all = differences(this.held, reply)
    const known = all.filter(difference => this.isOfForm(difference) || this.wasSaved(difference))
    const news = known.filter(difference => !this.wasSaved(difference) && !this.wasUpdated(difference))
    this.hold(reply, known)
    this.updates = []
    if (!this.unanswered) this.sent.clear()
    // What the form does not know, such as the time of the last save, shows only by a look-up.
    const others = all.filter(difference => !known.includes(difference) && !this.isOurs(difference.table, difference.id))
    const mayShow = others.length && !news.length && (await page.answers.haveChanged())
    this.news.push(...(mayShow ? others : news))
  }

  /** From now on the server holds this. */
  private hold(now: Tables, changes = differences(this.held, now)) {
    this.track(changes)
    this.rebase(now, changes)
    this.held = now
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
    const { page, ours } = this
    const { sheet } = page
    const fresh = differences(this.held, reply).filter(({ before }) => !before)
    const found = new Map<Added, string>()
    const keysOf = ({ table, values }: Added) => {
      const columns = columnsOf(sheet.fields, table)
      return savedKeys(columns, values).filter(key => key !== 'requestid' && (key in columns || !sheet.tables.includes(table)))
    }
    const likeness = (added: Added, { now }: Difference) => keysOf(added).filter(key => alike(now![key], added.values[key])).length
    const take = (added: Added, least: number) => {
      const rows = fresh.filter(({ table }) => table === added.table).toSorted((a, b) => likeness(added, b) - likeness(added, a))
      const row = rows.find(row => likeness(added, row) >= least)
      if (row) found.set(added, fresh.splice(fresh.indexOf(row), 1)[0]!.id)
    }
    for (const added of this.added) take(added, keysOf(added).length)

    // One whose save was answered stands there in another shape, or somebody has corrected it, or deleted it.
    const known = copy(this.held)
    for (const added of this.added.filter(added => added.answer === 'saved' && !found.has(added))) {
      const { table, values } = added
      take(added, 0)
      const id = found.get(added) ?? `deleted ${ours.size}`
      found.set(added, id)
      this.noteSent(table, id, values)
      ;(known[table] ??= []).push({ ...values, id })
    }
    const missing = this.added.filter(added => !found.has(added))
    // Rows that nobody here knows could be ours in another shape. Where he can't see them: better no submission than a row stored twice.
    const isSeen = (table: string) => sheet.items.some(item => item.key === table && sheet.draws(item))
    if (
      missing.some(({ table, answer, missed }) => answer === 'none' && !missed && !isSeen(table) && fresh.some(row => row.table === table))
    )
      page.refuse('流程明细已有变化，请返回后重新打开')

    for (const [{ table, row }, id] of found) {
      ours.add(`${table} ${id}`)
      if (row && !row.id && sheet.formData[table].includes(row)) reactive(row).id = id
    }
    this.hold(known)
    this.added = missing.filter(({ answer }) => answer === 'none').map(added => ({ ...added, missed: true }))
  }
}
