import { markRaw, reactive, toRaw } from 'vue'
import { type ChangeSet, deletion, getChangeData } from './changes'
import { defaultRules } from './defaults'
import { Ended, Failed, Overtaken } from './ended'
import type { Attachment } from './fields'
import type { Form, Opened } from './form'
import type { Item, Option } from './items'
import { leaveOutAbsent, respelled } from './outline'
import type { Surroundings } from './page'
import { pageForRule } from './rule-page'
import { Sheet, type Values } from './sheet'
import { Submission } from './submission'
import type { Fault } from './validate'

type AnyRule = (page: any, row?: any) => unknown
interface Run {
  rule: AnyRule
  row?: Values
  opening?: boolean
  /** Runs when the approver asks for it only: one that fails is not tried again by itself. */
  asked?: true
}
const mostTurns = 20

/** One opened request: loads and follows its rules. Knows nothing of the screen, which follows it. */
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
  originalFormData: Values = {}
  allData: Record<string, Values[]> = {}
  deleted: ChangeSet[] = []
  /** Counts what the approver changes. */
  edits = 0
  /** Files on their way to the server. */
  uploads = 0
  /** Some attachments could not be listed. */
  filesFailed = false
  /** Rules that a fault or a silent server kept from their end. Nothing is submitted before they are through. */
  unfinished: Run[] = []

  private seen: Record<string, string> = {}
  private readonly seenRows = markRaw(new WeakMap<object, Values>())
  private readonly runs = markRaw(new Map<object, Map<AnyRule, number>>())
  private readonly work = markRaw(new Set<Promise<unknown>>())
  private readonly lists = markRaw(new Map<string, Promise<Option[] | undefined>>())

  readonly submission = new Submission(this)

  private constructor(
    readonly opened: Opened,
    readonly requestid: string,
    readonly currentnode: string,
    readonly around: Surroundings,
  ) {
    this.title = opened.mainJson.workflowname
    this.sheet = new Sheet(opened, requestid)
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
    return opened && (reactive(new FormPage(markRaw(opened), requestid, currentnode, markRaw(around))) as FormPage)
  }

  async load(): Promise<void> {
    this.status = 'loading'
    const { rules, steps } = this.opened
    const lists = this.loadLists()
    try {
      const { tables, main } = await this.stored()
      this.allData = markRaw(tables)
      const { sheet } = this
      leaveOutAbsent(sheet.items, sheet.fields, main, tables)
      sheet.merge(sheet.formData, main)
      for (const { key, type } of sheet.items) if (type === 'table' && tables[key]?.length) sheet.setRows(key, tables[key])
      if (steps.load && (await this.run({ rule: page => steps.load!(page, tables), opening: true, asked: true })))
        throw new Failed('load', false)
    } catch (fault) {
      this.status = 'failed'
      if (!(fault instanceof Ended)) this.report(fault)
      return
    }
    this.takeSnapshot(toRaw(this.sheet.formData))
    void this.loadFiles()
    await this.follow(true)
    await this.setDefault()
    for (const rule of rules.doAfterGetData) await this.run({ rule, opening: true })
    await this.follow(true)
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

  /** Changes are measured by these values from now on. */
  takeSnapshot(values: Values) {
    this.originalFormData = markRaw(JSON.parse(JSON.stringify(values)))
  }

  private async setDefault() {
    const { defaults, steps } = this.opened
    for (const rule of steps.setDefault ? [steps.setDefault] : defaultRules(defaults)) await this.run({ rule, opening: true })
  }

  /** The approver changes something. */
  async change(write: (data: Values) => void): Promise<void> {
    this.edits++
    write(this.sheet.formData)
    await this.follow()
    await this.loadLists()
  }

  /** A button field was tapped. */
  async press(button: string): Promise<void> {
    this.edits++
    const rule = this.opened.rules.buttonFn[button]
    if (rule) await this.during(this.run({ rule, asked: true }))
    await this.follow()
  }

  addRow(table: string): Promise<void> {
    return this.change(data => data[table].push(this.sheet.next(table)))
  }
  /** Takes a row away, on the server too when it is stored there. */
  async removeRow(table: string, row: Values): Promise<void> {
    const rows: Values[] = this.sheet.formData[table]
    const at = rows.indexOf(row)
    if (at < 0) return
    if (row.id) this.deleted.push(deletion(table, row.id))
    await this.change(() => rows.splice(at, 1, ...(rows.length > 1 ? [] : [this.sheet.blank(table)])))
  }

  changes(): ChangeSet[] {
    const { formData } = this.sheet
    const sets = getChangeData(this.opened, toRaw(formData), this.originalFormData, table => this.sheet.rows(table))
    return [...sets, ...this.deleted.map(toRaw)]
  }

  /** Options for every open choice that has none yet; one call for all of them. Those that a rule gives stay. */
  async loadLists(): Promise<void> {
    const waiting = this.sheet.choices().filter(({ list }) => !list)
    const typeids = [...new Set(waiting.map(item => item.fieldtype!))].filter(type => !this.lists.has(type))
    if (typeids.length) {
      const reply = this.call('getBusinessSelectCodeInfo', { typeids })
      for (const type of typeids) {
        const list = reply.then(
          (lists): Option[] => lists?.[type] ?? [],
          () => void this.lists.delete(type),
        )
        this.lists.set(type, list)
      }
    }
    for (const item of waiting) {
      const list = await this.lists.get(item.fieldtype!)
      if (list) item.list ??= list
    }
  }

  /** The names and addresses of the attachments that have none yet; the form shows meanwhile. */
  async loadFiles() {
    const { formData, items } = this.sheet
    const records: [Values, Item[]][] = [[formData, items]]
    for (const { key, subItemsList } of items) if (subItemsList) for (const row of formData[key]) records.push([row, subItemsList])
    const idsOf = (record: Values, key: string): string[] => record[key].split(',').filter(Boolean)
    const holders = records.flatMap(([record, fields]) =>
      fields.filter(({ key }) => record[`${key}FileList`]).map(({ key }) => ({ record, key, list: `${key}FileList` })),
    )
    const listed = (record: Values, list: string, id: string) => record[list].find((file: Attachment) => file.id === id)
    const attachids = holders.flatMap(({ record, key, list }) => idsOf(record, key).filter(id => !listed(record, list, id)))
    if (!attachids.length) return
    const { requestid } = this
    const reply = this.call('getAttachByIds', { attachids, requestid })
    const files: { id: string; objname: string; downloadurl: string }[] | undefined = await reply.catch(() => undefined)
    this.filesFailed = !files
    const found = new Map(files?.map(({ id, objname, downloadurl }) => [id, { id, name: objname, url: downloadurl, readOnly: true }]))
    // By now the approver may have added some.
    for (const { record, key, list } of holders)
      record[list] = idsOf(record, key).flatMap(id => listed(record, list, id) ?? found.get(id) ?? [])
  }

  /** Waits until no rule is at work any more. */
  async settled(): Promise<void> {
    while (this.work.size) await Promise.allSettled(this.work)
  }

  /** Runs the rules of everything that changed, until nothing changes any more. */
  follow(opening = false): Promise<void> {
    return this.during(this.followChanges(opening))
  }
  private during<X>(rules: Promise<X>): Promise<X> {
    const work = rules.finally(() => this.work.delete(work))
    this.work.add(work)
    return work
  }

  private async followChanges(opening: boolean) {
    for (let turn = 0; turn < mostTurns; turn++) {
      const due = this.rulesDue()
      if (!due) return
      const started = new Set<AnyRule>()
      const inOrder = async (rules: AnyRule[], row?: Values) => {
        for (const rule of rules) {
          if (!row && started.has(rule)) continue
          started.add(rule)
          if ((await this.run({ rule, row, opening })) instanceof Overtaken) return
        }
      }
      await inOrder(this.opened.rules.watch)
      await Promise.all(due.map(({ rules, row }) => inOrder(rules, row)))
    }
    this.report(new Error('the rules of this layout never come to rest'))
  }

  /** The watchers of all that changed since the last time; nothing when nothing did. */
  private rulesDue(): { rules: AnyRule[]; row?: Values }[] | undefined {
    const before = this.seen
    const data = toRaw(this.sheet.formData)
    this.seen = markRaw(Object.fromEntries(Object.keys(data).map(key => [key, JSON.stringify(data[key]) ?? ''])))
    const changed = new Set(Object.keys(this.seen).filter(key => this.seen[key] !== before[key]))
    if (!changed.size) return
    const due = Object.entries(this.opened.rules.watchers).flatMap(([key, rules]) => {
      const [first, column] = key.split('.') as [string, string?]
      if (!changed.has(first)) return []
      if (!column) return { rules }
      const rows: Values[] = this.sheet.formData[first]
      return rows.filter(row => row[column] !== (this.seenRows.get(toRaw(row))?.[column] ?? '')).map(row => ({ rules, row }))
    })
    for (const table of changed)
      if (this.opened.fields[table]?.type === 'table') for (const row of data[table]) this.seenRows.set(toRaw(row), { ...toRaw(row) })
    return due
  }

  /** Ends a rule or a submission with a word to the approver. */
  refuse(message: string): never {
    this.around.toast(message)
    throw new Ended(message)
  }

  /** Runs a rule and tells what ended it early. */
  async run({ rule, row, opening = false, asked }: Run): Promise<unknown> {
    const of = row ? toRaw(row) : this.runs
    const runs = this.runs.get(of) ?? new Map<AnyRule, number>()
    const run = (runs.get(rule) ?? 0) + 1
    this.runs.set(of, runs.set(rule, run))
    // Nor does a rule go on once the page was closed.
    const current = () => !this.left && runs.get(rule) === run
    let end: unknown
    try {
      await rule(pageForRule(this, opening, current), row)
    } catch (fault) {
      end = fault
      if (!(fault instanceof Ended)) this.report(fault)
    }
    if (current()) {
      this.unfinished = this.unfinished.filter(other => other.rule !== rule || other.row !== row)
      if (!asked && (end instanceof Failed || (end && !(end instanceof Ended)))) this.unfinished.push({ rule, row, opening })
    }
    return end
  }

  /** Tries again what could not end; false when something still can't. */
  async finishRules(): Promise<boolean> {
    for (const run of this.unfinished.slice()) await this.run(run)
    await this.follow()
    return !this.unfinished.length
  }

  /** The page as a step of the form's own sees it. */
  rulePage() {
    return pageForRule(this, false, () => true)
  }

  report(fault: unknown) {
    const { layoutid } = this.opened.mainJson
    this.around.report(
      `layoutid: ${layoutid};requestid: ${this.requestid};${fault instanceof Error ? fault.stack : String(fault)}`,
      '表单规则异常',
    )
  }

  /** What most calls name. */
  get ids() {
    return { requestid: this.requestid, layoutid: this.opened.mainJson.layoutid }
  }

  async call(endpoint: string, body: Values): Promise<any> {
    const reply = await this.around.request(endpoint, body).catch(() => undefined)
    if (reply?.code !== 200) throw new Failed(endpoint, !reply)
    return reply.data
  }
}
