import { toRaw } from 'vue'
import { type ChangeSet, deletion, getChangeData, valuesOf } from './changes'
import { alike, columnsOf, copy, type Difference, fieldOf, type Tables, type Values, withId } from '../records'
import type { FormPage } from '../opened/form-page'
import { carriedOut, differences } from './readings'
import { type Answer, Saves } from './saves'

/** What the server holds of a request, as far as this page knows, beside what the form was opened with. */
export class Stored {
  /** The request as it would stand had nothing been saved from here: what the form is opened with. */
  base: Tables = {}
  /** The form as it stood at each update that a rule has asked for since the last reading. */
  updates: Values[] = []
  /** Changes of others with which the form has not been opened yet. */
  news: Difference[] = []
  /** The request has come to him anew. */
  private isNew = false
  /** The server's last reply. */
  private held: Tables = {}
  /** The same in the shape of the form: what changes are measured by. */
  private snapshot: Values = {}
  /** The records of the form as the opening rules left them. */
  private opening = new Map<Values, Values>()
  /** What of it came from here. */
  readonly saves: Saves

  constructor(private readonly page: FormPage) {
    this.saves = new Saves(page)
  }

  async open() {
    this.base = this.held = await this.page.read()
    this.news = []
  }

  /** `base` stands in the form. */
  arrived() {
    this.snapshot = copy(toRaw(this.page.sheet.formData))
    this.track(differences(this.base, this.held))
  }

  /** The rules that open the form are through. */
  opened() {
    this.opening = this.page.sheet.copies()
  }

  /** What brings the server to the state of the form. */
  changes(): ChangeSet[] {
    const { sheet, deleted } = this.page
    const isStored = (set: ChangeSet) => !this.held[set.tablename] || withId(this.held[set.tablename], valuesOf(set).id)
    return [...this.setsFor(toRaw(sheet.formData), table => sheet.rows(table)), ...deleted.filter(isStored)]
  }
  private setsFor(data: Values, rows: (table: string) => Values[]): ChangeSet[] {
    // A row that an earlier attempt deleted and that shows again is a new one by now.
    const back = (table: string, { id }: Values) => this.saves.hasDeleted(table, id) && !withId(this.held[table], id)
    const rowsOf = (table: string) => rows(table).map(row => (back(table, row) ? { ...row, id: '' } : toRaw(row)))
    return getChangeData(this.page.opened, data, this.snapshot, rowsOf, this.saves.rowOf)
  }

  /** These, and the deletion of rows that earlier attempts left on the server and that the form does not have. */
  withLeftovers(sets: ChangeSet[], formData: Values = this.page.sheet.formData): ChangeSet[] {
    const named = new Set(sets.map(set => `${set.tablename} ${valuesOf(set).id}`))
    const left = (table: string, id: string) =>
      this.saves.hasAdded(table, id) && !named.has(`${table} ${id}`) && !withId(formData[table], id)
    const leftovers = Object.entries(this.held).flatMap(([table, rows]) =>
      rows.filter(({ id }) => left(table, id)).map(({ id }) => deletion(table, id)),
    )
    return [...sets, ...leftovers]
  }

  /**
   * What takes back what saves from here wrote for a decision that was not taken. What the approver entered stays, with all that followed
   * from it; what he never touched is again as it arrived.
   */
  leftovers(): ChangeSet[] {
    const { sheet, opened, entries, originalFormData } = this.page
    const isHis = (record: Values, key: string) => entries.after(0, record, key) || record[key] !== this.opening.get(toRaw(record))?.[key]
    const undone = (table: string, now: Values, stored: Values, arrived?: Values): Values => {
      const valueOf = (key: string) => (isHis(now, key) ? now[key] : arrived?.[key])
      return { ...stored, ...Object.fromEntries(this.saves.columnsIn(table, now.id).map(key => [key, valueOf(key)])) }
    }
    const isKept = (table: string, row: Values) =>
      !this.saves.hasAdded(table, row.id) || entries.after(0, row) || !this.opening.has(toRaw(row))
    const kept = Object.fromEntries(sheet.tables.map(table => [table, sheet.rows(table).filter(row => row.id && isKept(table, row))]))
    const rowsOf = (table: string) =>
      kept[table]!.map(row => undone(table, row, withId(this.snapshot[table], row.id) ?? row, withId(originalFormData[table], row.id)))
    const main = undone(opened.mainJson.maintable, sheet.formData, this.snapshot, originalFormData)
    return this.withLeftovers(this.setsFor(main, rowsOf), kept)
  }

  /** These were sent. What was answered belongs to what the server holds from now on. */
  remember(sets: ChangeSet[], answer: Answer) {
    this.saves.remember(sets, answer)
    if (answer === 'saved') this.hold(carriedOut(this.held, sets))
  }

  /** The request was sent on with what was saved from here, and has come back. */
  giveAway() {
    this.saves.giveAway()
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
        const isMore = (key: string) => !alike(row[key], meant![key]) && (this.saves.hasSent(table, row, key) || byOthers(key))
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
    const { page, saves } = this
    const reply = await page.read()
    this.hold(saves.findAdded(this.held, reply))
    const all = differences(this.held, reply)
    const known = all.filter(difference => this.isOfForm(difference) || saves.haveMade(difference))
    const news = known.filter(difference => !saves.haveMade(difference) && !this.wasUpdated(difference))
    this.hold(reply, known)
    this.updates = []
    saves.settle()
    // What the form does not know, such as the time of the last save, shows only by a look-up.
    const others = all.filter(difference => !known.includes(difference) && !saves.hasAdded(difference.table, difference.id))
    const mayShow = others.length && !news.length && (await page.answers.haveChanged())
    this.news.push(...(mayShow ? others : news))
  }

  /** From now on the server holds this. */
  private hold(now: Tables, changes = differences(this.held, now)) {
    this.track(changes)
    this.base = this.saves.takeOut(now, this.base, changes)
    this.held = now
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
}
