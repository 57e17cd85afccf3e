import { markRaw, reactive, toRaw } from 'vue'
import { Absence } from '../sending/absence'
import { Answers } from './answers'
import { Arrived } from './arrived'
import { Claims } from './claims'
import { listFiles } from './attachments'
import { type ChangeSet, deletion } from '../sending/changes'
import { defaultRules } from '../definition/defaults'
import { Ended, Failed, Missing } from '../ended'
import { Entries } from './entries'
import type { Form, Opened } from '../definition/form'
import { type Item, opensCellsOnly } from '../definition/items'
import { OptionLists } from './options'
import { leaveOutAbsent, respelled } from '../definition/outline'
import { holdsNothing, inOneSpelling, optionsIn } from './received'
import type { Surroundings } from '../definition/page'
import { alike, columnsOf, copy, fieldOf, mapValues, type Tables, type Values, withId } from '../records'
import { apartmentApi, onlyReads } from '../../config/paths'
import { Replay } from './replay'
import { Scheduler } from './scheduler'
import { Sheet } from './sheet'
import { Stored } from '../sending/stored'
import { Submission } from '../sending/submission'
import type { Fault } from '../sending/validate'
import { findWaiting } from '../sending/waiting'

/** One opened request: loads it and takes what the approver does. Knows nothing of the screen, which follows it. */
export class FormPage {
  readonly sheet: Sheet
  status: 'loading' | 'ready' | 'failed' = 'loading'
  title = ''
  /** Buttons of the approval panel that a rule took away. */
  buttons: Record<string, boolean> = {}
  historyHidden = false
  /** The page was closed. */
  left = false
  opinion = ''
  /** The field for which the last submission was refused. */
  fault?: Fault
  /** The values as the request arrived. */
  originalFormData: Values = {}
  arrived?: Arrived
  claims?: Claims
  allData: Tables = {}
  openedAt = 0
  /** Counts what the approver changes. */
  edits = 0
  /** Files on their way to the server. */
  uploads = 0
  /** Some attachments could not be listed. */
  filesFailed = false

  readonly around: Surroundings
  readonly absence: Absence
  readonly answers: Answers
  readonly entries: Entries
  readonly replay: Replay
  readonly scheduler: Scheduler
  readonly server: Stored
  readonly submission = new Submission(this)
  private readonly lists: OptionLists
  /** The tables whose blank lines are there for him since he opened the request. */
  private readonly tablesToFill = new Set<string>()
  private loading?: Promise<void>
  private reopening?: Promise<unknown>

  private constructor(
    private readonly form: Form<any, any>,
    public opened: Opened,
    readonly requestid: string,
    readonly currentnode: string,
    around: Surroundings,
    /** The workflow under which the lists hold the request; its layout may name another. */
    private readonly listedUnder = opened.mainJson.workflowid,
  ) {
    this.lookAsOpened()
    this.sheet = new Sheet(opened, requestid)
    // The screen follows what these do to the page, not what they keep for themselves.
    const page = reactive(this) as unknown as FormPage
    this.absence = markRaw(new Absence(page, around))
    this.around = markRaw(this.absence.surroundings)
    this.answers = markRaw(new Answers(page))
    this.entries = markRaw(new Entries(this.sheet))
    this.replay = markRaw(new Replay(page))
    this.scheduler = markRaw(new Scheduler(page))
    this.server = markRaw(new Stored(page))
    this.lists = markRaw(new OptionLists(page))
  }

  /** The page of a layout, not yet loaded; nothing when the form has no such layout. */
  static open(
    form: Form<any, any>,
    layoutid: string,
    requestid: string,
    currentnode: string,
    around: Surroundings,
    workflowid?: string,
  ): FormPage | undefined {
    const opened = form.open(layoutid, workflowid)
    // Everything of it is observed, so that a screen can follow.
    return opened && (reactive(new FormPage(markRaw(form), markRaw(opened), requestid, currentnode, around, workflowid)) as FormPage)
  }

  /** By which the user knows the request. */
  get requestname(): string {
    return this.around.requestname || this.title
  }
  /** Nothing goes on from here: of a page that was closed, only the decision that is on its way does. */
  get isOver(): boolean {
    return this.left && !this.submission.running
  }

  /** The page around the fields, before any rule has run. */
  private lookAsOpened() {
    this.title = this.opened.mainJson.workflowname
    this.buttons = Object.fromEntries(this.opened.hideButtons.map(button => [button, false]))
    this.historyHidden = false
    this.fault = undefined
  }

  load(): Promise<void> {
    return (this.loading = this.loadRequest())
  }
  private async loadRequest() {
    this.status = 'loading'
    this.startClock()
    const lists = this.loadLists()
    try {
      const history = this.submission.history.open()
      await this.server.open()
      await this.arrive(history)
    } catch (fault) {
      this.status = 'failed'
      if (!(fault instanceof Ended)) this.report(fault)
      return
    }
    this.status = 'ready'
    await lists
    await this.loadLists()
  }

  /** The request has come to him by now: its rules ask for the time anew. */
  startClock() {
    this.openedAt = Date.now()
    this.answers.startClock()
  }

  /** Puts the request into the empty form, and runs the rules that open it. */
  private async arrive(history?: Promise<void>) {
    const { sheet, scheduler, server } = this
    const { rules, defaults, mainJson } = this.opened
    this.arrived = this.claims = sheet.claims = undefined
    const tables = (this.allData = markRaw(copy(server.base)))
    const isBlank = (table: string, row: Values) => holdsNothing(columnsOf(sheet.fields, table), row)
    for (const table of sheet.tables) {
      const rows = tables[table] ?? []
      const filled = rows.filter(row => !isBlank(table, row))
      // Where he can add no line, the blank ones of a table that has no others are there for him, and stay when a colleague fills one of them.
      if ((!filled.length || this.tablesToFill.has(table)) && rows.length && opensCellsOnly(sheet.item(table))) this.tablesToFill.add(table)
      else tables[table] = filled
    }
    const main = tables[mainJson.maintable]![0]!
    leaveOutAbsent(sheet.items, sheet.fields, main, tables)
    sheet.merge(sheet.formData, main)
    for (const table of sheet.tables) if (tables[table]!.length) sheet.setRows(table, tables[table]!)
    for (const table of this.tablesToFill)
      for (const [n, row] of tables[table]!.entries()) if (isBlank(table, row)) sheet.unfilled.add(toRaw(sheet.formData[table][n]))
    server.arrived()
    this.originalFormData = markRaw(copy(toRaw(sheet.formData)))
    void this.loadFiles()
    const hasRules = [rules.watch, rules.doAfterGetData, Object.keys({ ...rules.watchers, ...defaults })].some(list => list.length)
    if (hasRules) await history
    this.arrived = markRaw(new Arrived(sheet, this.form.enteredWith(mainJson.layoutid), this.submission.history.holdsReturn))
    this.claims = markRaw(new Claims(this.arrived, this.around.userInfo.id))
    await scheduler.follow({ opening: true, arrival: true })
    await scheduler.open([...defaultRules(defaults, this.arrived), ...rules.doAfterGetData])
    await scheduler.follow({ opening: true })
    sheet.claims = this.claims
    server.opened()
  }

  /**
   * Opens the request anew with what others have changed, and does again what the approver did: the form ends as if they had been there at first.
   * Gives the names of what could not be done again; nothing when it must be tried once more.
   */
  async reopen(): Promise<string[] | undefined> {
    const { sheet, scheduler, server, replay } = this
    await scheduler.settled()
    // Rows that earlier attempts added are in no opening: what others did to them is done again with the rest.
    replay.enter(() => {
      for (const { table, id, key, before, now } of server.news) {
        const row = server.saves.hasAdded(table, id) && withId(sheet.formData[table], id)
        if (!row) continue
        const field = key && fieldOf(key)
        if (!field) sheet.remove(table, row)
        // He may have entered something else since.
        else if ([before, now].some(stored => alike(row[field], stored![field]))) sheet.merge(row, { [key]: now![key] })
      }
    })
    const idsOf = (table: string): string[] => sheet.rows(table).flatMap(({ id }) => (server.saves.hasAdded(table, id) ? id : []))
    const stored = sheet.tables.map(table => ({ table, ids: idsOf(table) }))

    const done = replay.after(async () => {
      this.status = 'loading'
      this.opened = markRaw(this.form.open(this.ids.layoutid, this.listedUnder)!)
      this.lookAsOpened()
      sheet.reset(this.opened.items)
      scheduler.rewind()
      this.answers.forget()
      await Promise.all([this.loadLists(), this.arrive()])
      await this.loadLists()
    })
    this.reopening = done.catch(() => undefined)
    return done.finally(() => {
      // The same new rows as before take their ids again. Others are saved in their place: a stored row holds more than a save writes.
      for (const { table, ids } of stored) {
        const rows = sheet.rows(table).filter(({ id }) => !id)
        if (rows.length === ids.length) for (const row of rows) row.id = ids.shift()
      }
      this.reopening = undefined
      this.status = 'ready'
    })
  }

  /** The request can't be decided here: it is only read, and shows as it is stored. */
  async close() {
    const { sheet, arrived } = this
    if (sheet.readOnly) return
    sheet.close()
    await this.loading
    // By then rules may have prepared it for an approver, and he may have saved something.
    if (!arrived || this.status !== 'ready') return
    this.replay.endRound()
    this.replay.forget()
    await this.server.open().catch(() => {})
    await this.reopen()
  }

  /** The request as the server holds it. */
  async read(): Promise<Tables> {
    const { maintable, workflowid } = this.opened.mainJson
    const reply: Tables = (await this.call('getBusinessInfo', { ...this.ids, workflowid })) ?? {}
    const main = reply[maintable]?.[0]
    if (!main) throw new Missing()
    const { fields } = this.opened
    const tables = Object.entries({ ...reply, [maintable]: [respelled(fields, main)] }).filter(([, rows]) => Array.isArray(rows))
    const spelt = (table: string, rows: Values[]) => {
      const columns = table === maintable ? fields : columnsOf(fields, table)
      return rows.map(row => mapValues(row, (value, key) => inOneSpelling(columns[key], value)))
    }
    return Object.fromEntries(tables.map(([table, rows]) => [table, spelt(table, rows)]))
  }

  /** The request in the user's to-do list: at this node or, where it does not stand there, at another. */
  findWaiting() {
    const { requestid, currentnode, listedUnder: workflowid } = this
    return findWaiting({ requestid, currentnode, workflowid }, question => this.call('getApprovalTodoList', question))
  }
  /** Whether it stands there at this node. */
  async waits(): Promise<boolean> {
    return (await this.findWaiting())?.currentnode === this.currentnode
  }

  /** The approver changes something. */
  async change(write: (data: Values) => void): Promise<void> {
    this.edits++
    if (this.reopening) await this.reopening
    this.replay.enter(() => write(this.sheet.formData))
    await this.scheduler.follow()
    await this.loadLists()
  }

  /** A button field was tapped. */
  async press(button: string): Promise<void> {
    if (this.submission.running) return
    this.edits++
    if (this.opened.rules.buttonFn[button]) await this.replay.press(button)
    await this.scheduler.follow()
  }

  addRow(table: string): Promise<void> {
    return this.change(data => data[table].push(this.sheet.next(table)))
  }
  /** Whether he may take a row away: what he has added here stays his until the request has left him. */
  mayRemove({ key, removable }: Item, { id }: Values): boolean {
    return !id || !!removable || this.server.saves.hasAdded(key, id)
  }
  removeRow(table: string, row: Values): Promise<void> {
    return this.change(() => this.sheet.remove(table, row))
  }

  /** A rule asks the approver. */
  ask<X>(question: string, put: () => Promise<X>): Promise<X> {
    return this.replay.answer(question, put, asking => this.submission.attempt?.meanwhile.across(asking) ?? asking())
  }

  /** What would be saved now. */
  changes(): ChangeSet[] {
    return this.server.changes()
  }
  /** The stored rows that are to go. */
  get deleted(): ChangeSet[] {
    return this.sheet.discarded.map(({ table, id }) => deletion(table, id))
  }

  loadLists(): Promise<void> {
    return this.lists.load()
  }
  loadFiles(): Promise<void> {
    return listFiles(this)
  }

  /** Ends a rule or a submission with a word to the approver. */
  refuse(message: string): never {
    this.around.toast(message)
    throw new Ended(message)
  }

  report(fault: unknown) {
    const { layoutid } = this.opened.mainJson
    this.around.report(
      `layoutid: ${layoutid};requestid: ${this.requestid};${fault instanceof Error ? fault.stack : String(fault)}`,
      '表单规则异常',
    )
  }

  /** Until the rules are through, nobody knows whether the approval history is meant for this reader. */
  get showsHistory(): boolean {
    return this.status === 'ready' && !this.historyHidden
  }

  /** What most calls name. */
  get ids() {
    return { requestid: this.requestid, layoutid: this.opened.mainJson.layoutid }
  }

  async call(endpoint: string, body: Values): Promise<any> {
    return (await this.reply(endpoint, body)).data
  }

  /** The whole reply to what a rule asks of the server. All but look-ups may write into the request. */
  async replyForRule(endpoint: string, body: Values) {
    // The apartment service knows nothing of the request.
    if (!onlyReads(endpoint) && !(endpoint in apartmentApi)) {
      const { attempt, updates } = this.submission
      await attempt?.meanwhile.beforeSending()
      this.server.updating()
      const send = () => this.reply(endpoint, body)
      return attempt?.meanwhile.isChecking ? updates.send(body, send) : send()
    }
    const time = this.status === 'loading' && this.answers.timeOf(endpoint, body)
    if (time) return time
    this.submission.attempt?.meanwhile.lookingUp()
    const reply = await this.reply(endpoint, body)
    if (!this.submission.attempt?.meanwhile.isChecking) this.answers.note(endpoint, body, reply)
    return reply
  }

  private async reply(endpoint: string, body: Values) {
    const reply = await this.around.request(endpoint, body).catch(() => undefined)
    if (reply?.code !== 200) throw new Failed(endpoint, !reply, reply?.msg || undefined)
    return endpoint.includes('SelectCodeInfo') ? { ...reply, data: optionsIn(reply.data) } : reply
  }
}
