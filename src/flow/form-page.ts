import { markRaw, reactive, toRaw } from 'vue'
import { listFiles } from './attachments'
import { type ChangeSet, deletion } from './changes'
import { defaultRules } from './defaults'
import { Ended, Failed } from './ended'
import { Entries } from './entries'
import type { Form, Opened } from './form'
import { OptionLists } from './options'
import { leaveOutAbsent, respelled } from './outline'
import type { Surroundings } from './page'
import { Scheduler } from './scheduler'
import { Sheet, type Values } from './sheet'
import { Stored } from './stored'
import { Submission } from './submission'
import type { Fault } from './validate'
import { stillWaits } from './waiting'

/** One opened request: loads it and takes what the approver does. Knows nothing of the screen, which follows it. */
export class FormPage {
  readonly sheet: Sheet
  status: 'loading' | 'ready' | 'failed' = 'loading'
  title: string
  /** Buttons of the approval panel that a rule took away. */
  readonly buttons: Record<string, boolean> = {}
  historyHidden = false
  /** The page was closed: nothing goes on from here. */
  left = false
  opinion = ''
  /** The field for which the last submission was refused. */
  fault?: Fault
  /** The values as the request arrived, with what others have changed since. */
  originalFormData: Values = {}
  allData: Record<string, Values[]> = {}
  /** Counts what the approver changes. */
  edits = 0
  /** A rule has asked the server for an update: what changes there may be its doing. */
  updated = false
  /** Files on their way to the server. */
  uploads = 0
  /** Some attachments could not be listed. */
  filesFailed = false

  readonly entries: Entries
  readonly scheduler: Scheduler
  readonly server: Stored
  readonly submission = new Submission(this)
  private readonly lists: OptionLists

  private constructor(
    readonly opened: Opened,
    readonly requestid: string,
    readonly currentnode: string,
    readonly around: Surroundings,
    /** The workflow under which the lists hold the request; its layout may name another. */
    private readonly listedUnder = opened.mainJson.workflowid,
  ) {
    this.title = opened.mainJson.workflowname
    for (const button of opened.hideButtons) this.buttons[button] = false
    this.sheet = new Sheet(opened, requestid)
    // The screen follows what these do to the page, not what they keep for themselves.
    const page = reactive(this) as unknown as FormPage
    this.entries = markRaw(new Entries(this.sheet))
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
    return opened && (reactive(new FormPage(markRaw(opened), requestid, currentnode, markRaw(around), workflowid)) as FormPage)
  }

  async load(): Promise<void> {
    this.status = 'loading'
    const { rules, steps, defaults } = this.opened
    const { scheduler } = this
    const lists = this.loadLists()
    try {
      const { tables, main } = await this.stored()
      this.allData = markRaw(tables)
      const { sheet } = this
      leaveOutAbsent(sheet.items, sheet.fields, main, tables)
      sheet.merge(sheet.formData, main)
      for (const { key, type } of sheet.items) if (type === 'table' && tables[key]?.length) sheet.setRows(key, tables[key])
      if (steps.load && (await scheduler.ask(page => steps.load!(page, tables), true))) throw new Failed('load', false)
      this.server.arrived(tables, main)
    } catch (fault) {
      this.status = 'failed'
      if (!(fault instanceof Ended)) this.report(fault)
      return
    }
    this.originalFormData = markRaw(JSON.parse(JSON.stringify(toRaw(this.sheet.formData))))
    void this.loadFiles()
    await scheduler.follow(true)
    await scheduler.open([...(steps.setDefault ? [steps.setDefault] : defaultRules(defaults)), ...rules.doAfterGetData])
    await scheduler.follow(true)
    this.status = 'ready'
    await lists
    await this.loadLists()
  }

  /** The rows of the request as the server holds them, by table, and the one of its main table. */
  async stored() {
    const { maintable, workflowid } = this.opened.mainJson
    const tables: Record<string, Values[]> = (await this.call('getBusinessInfo', { ...this.ids, workflowid })) ?? {}
    const main = tables[maintable]?.[0]
    if (!main) throw new Failed('getBusinessInfo', false)
    return { tables, main: respelled(this.opened.fields, main) }
  }

  /** Whether the request stands in the user's to-do list at this node. */
  waits(): Promise<boolean> {
    const { requestid, currentnode, listedUnder: workflowid } = this
    return stillWaits({ requestid, currentnode, workflowid }, async question => (await this.call('getApprovalTodoList', question)) ?? [])
  }

  /** The approver changes something. */
  async change(write: (data: Values) => void): Promise<void> {
    this.edits++
    this.entries.enter(() => write(this.sheet.formData))
    await this.scheduler.follow()
    await this.loadLists()
  }

  /** A button field was tapped. */
  async press(button: string): Promise<void> {
    if (this.submission.running) return
    this.edits++
    const rule = this.opened.rules.buttonFn[button]
    if (rule) await this.scheduler.ask(rule)
    await this.scheduler.follow()
  }

  addRow(table: string): Promise<void> {
    return this.change(data => data[table].push(this.sheet.next(table)))
  }
  /** Takes a row away, on the server too when it is stored there. */
  async removeRow(table: string, row: Values): Promise<void> {
    const rows: Values[] = this.sheet.formData[table]
    const at = rows.indexOf(row)
    if (at < 0) return
    this.sheet.discard(table, row)
    await this.change(() => rows.splice(at, 1, ...(rows.length > 1 ? [] : [this.sheet.blank(table)])))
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
    this.updated ||= endpoint.startsWith('updateTableRecord')
    const reply = await this.around.request(endpoint, body).catch(() => undefined)
    if (reply?.code !== 200) throw new Failed(endpoint, !reply)
    return reply.data
  }
}
