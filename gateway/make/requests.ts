import type { Field, Fields } from '../../src/flow/fields'
import { isNumber, isTable, typeOf } from '../../src/flow/items'
import { person, request as requestField } from '../../src/flow/kinds'
import type { Database } from '../database'
import type { Values } from '../sample'
import { idFrom, numberFrom, oneOf } from './chance'
import type { Choices } from './choices'
import { fitting } from './fitting'
import { historyOf, type Journey, type Person } from './history'
import { sampleOf } from './tables'
import { type Node, startNode, type Workflow } from './workflows'

type Row = Record<string, unknown>
/** What the values of a request have in common. */
interface Subject {
  title: string
  creator: Person
  /** What it is about in money; the rows of a table share it among them. */
  amount: number
}

const several = ['addPersonnel', 'multBrowser', 'checkbox']
const applicant = /申请人|审请人|发起人|登记人|经办人|提报人|填写人|创建人/
const applicantUnit = /(申请|所属|所在|发起|登记|提报).*部门/
const titles = /标题|主题/

/** Sample requests. They are gathered first and written together, which is quicker. */
export class Requests {
  private readonly rows = new Map<string, Row[]>()
  private readonly staff: Person[]
  private readonly demo: Person
  private readonly clerk: Person
  private readonly related: string[] = []

  constructor(
    private readonly db: Database,
    private readonly choices: Choices,
  ) {
    const people = (condition: string) =>
      db.all<Person>(
        `select h.id, h.objname, h.orgid, o.manager from humres h join orgunit o on o.id = h.orgid where ${condition} order by objno`,
      )
    this.staff = people('seclevel < 50 and loginname = objno')
    this.demo = people("loginname = 'demo'")[0]!
    this.clerk = people("loginname = 'clerk'")[0]!
  }

  private put(table: string, ...rows: Row[]) {
    if (!this.rows.has(table)) this.rows.set(table, [])
    this.rows.get(table)!.push(...rows)
  }
  write() {
    for (const [table, rows] of this.rows) this.db.insert(table, rows)
  }

  addWorkflow({ nodes, ...workflow }: Workflow) {
    this.put('workflowinfo', workflow)
    for (const { fields: _fields, defaults: _defaults, quick, ...node } of nodes)
      this.put('nodeinfo', { ...node, workflowid: workflow.id, maintable: workflow.maintable, quick: Number(quick) })
  }

  /** A request at a node of a workflow, waiting for `demo` unless told otherwise; without a node it has ended. */
  add(workflow: Workflow, at: Node | undefined, settings: Partial<Journey> & { site?: string; values?: Values } = {}) {
    const { fields, layoutid, defaults } = at ?? workflow.nodes.at(-1)!
    const sample = sampleOf(workflow.maintable)
    const { id = idFrom('request', workflow.maintable, at?.id ?? ''), site = '', values: { main, tables } = {} } = settings
    const creator = settings.creator ?? (sample.mine ? this.demo : oneOf(this.staff, id))
    const { requestbase, requeststep, requestlog } = historyOf({ waitsFor: this.demo, ...settings, id, workflow, creator, at }, this.staff)
    this.put('requestbase', { ...requestbase, site })
    this.put('requeststep', ...requeststep)
    this.put('requestlog', ...requestlog)
    if (!layoutid) return

    const own = sample.layouts?.[layoutid]
    const subject = { title: requestbase.requestname, creator, amount: 600 * (1 + (numberFrom(id) % 90)) }
    // A field that the layout fills by itself arrives empty.
    const given = { ...Object.fromEntries(defaults.map(key => [key, ''])), ...sample.main, ...own?.main, ...main }
    this.put(workflow.maintable, { id: idFrom(id, 'main'), requestid: id, ...this.fill(workflow.maintable, fields, given, id, subject) })
    for (const [table, field] of Object.entries(fields)) {
      if (!isTable(field) || field.saved === false) continue
      const rows =
        tables?.[table] ??
        own?.tables?.[table] ??
        sample.tables?.[table] ??
        Array.from({ length: 2 + (numberFrom(id, table) % 2) }, () => ({}))
      const share = { ...subject, amount: subject.amount / rows.length }
      for (const [n, row] of rows.entries()) {
        const values = this.fill(table, field.columns, row, `${id}${n}`, share)
        this.put(table, { id: idFrom(id, table, String(n)), requestid: id, ...values })
      }
    }
    if (this.related.length < 50) this.related.push(id)
  }

  /** All that wait for `demo` at a node: one that can be submitted, then one that the rules refuse, where a sample gives it. */
  addWaiting(workflow: Workflow, at: Node) {
    this.add(workflow, at)
    const values = sampleOf(workflow.maintable).refused?.[at.layoutid]
    if (values) this.add(workflow, at, { id: idFrom('refused', workflow.maintable, at.id), values })
  }

  /** Values for all that a row has not been given; '' leaves a field empty. */
  private fill(owner: string, fields: Fields, given: Row, seed: string, subject: Subject): Row {
    const row = { ...given }
    for (const [key, field] of Object.entries(fields)) {
      if (isTable(field) || field.saved === false || key === 'id' || key === 'requestid') continue
      row[key] ??= this.value(owner, key, field, `${seed}/${key}`, subject)
      if (row[key] === '' && isNumber(field)) row[key] = null
    }
    return row
  }

  private value(owner: string, key: string, field: Field<any>, seed: string, { title, creator, amount }: Subject): string | number {
    if (!('named' in field) || field.type === 'tab') return titles.test(field.label) ? title : fitting(field, seed, amount)
    if (field.fixed) return Object.keys(field.fixed)[0]!
    const type = typeOf(field, owner, key)
    if (type === requestField('').fieldtype) return this.related.length ? oneOf(this.related, seed) : ''
    if (type === person('').fieldtype && applicant.test(field.label)) return creator.id
    if (applicantUnit.test(field.label)) return creator.orgid
    const pick = (n: string) => this.choices.pick(field, type, seed + n)
    return several.includes(field.type) ? [...new Set([pick(''), pick('2')])].join() : pick('')
  }

  /** What fills the other lists: requests that somebody else handles by now, that have ended, that are one's own; some for `clerk`. */
  addOthers(workflows: Workflow[]) {
    const few = workflows.filter((_, n) => n % Math.ceil(workflows.length / 24) === 0)
    for (const [n, workflow] of few.entries()) {
      const first = workflow.nodes[1]!
      const id = (kind: string) => idFrom(kind, workflow.maintable, workflow.id)
      const other = oneOf(this.staff, id('other'))
      this.add(workflow, first, { id: id('clerk'), waitsFor: this.clerk })
      if (n % 3 === 0) this.add(workflow, workflow.nodes.at(-1), { id: id('handled'), handledBy: this.demo, waitsFor: other })
      else if (n % 3 === 1) this.add(workflow, undefined, { id: id('ended'), handledBy: this.demo })
      else this.add(workflow, first, { id: id('own'), creator: this.demo, waitsFor: other })
    }
  }

  /** Requests that open as a page of another system, and some that open on a computer only. */
  addElsewhere() {
    const names = { portal: '用印申请', bpm: '采购合同评审', computer: '固定资产盘点' }
    for (const [site, objname] of Object.entries(names)) {
      const approval = { ...startNode(idFrom('approval', site)), objname: '部门审批', dsporder: 1 }
      const workflow = { id: idFrom('workflow', site), objname, maintable: '', nodes: [startNode(idFrom('start', site)), approval] }
      this.addWorkflow(workflow)
      for (const justNow of [true, false]) this.add(workflow, approval, { id: idFrom('request', site, String(justNow)), site, justNow })
    }
  }
}
