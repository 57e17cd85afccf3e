import type { Database } from '../database'
import { reportFault } from '../folder'
import type { Sample, Values } from '../sample'
import { unitTypes } from '../tables/companyUnits'
import { idFrom, numberFrom, oneOf } from './chance'
import type { Choices } from './choices'
import { historyOf, type Journey, type Person } from './history'
import { earlierRequests, recordOf } from './record'
import { sampleOf } from './tables'
import { Story } from './values/story'
import { topicOf } from './values/topics'
import { finder } from './values/words'
import { type Node, startNode, type Workflow } from './workflows'

type Row = Record<string, unknown>

const ownKindOf = ({ words = {} }: Sample) => finder(Object.entries(words).map(([about, names]) => [new RegExp(about), names]))

/** Sample requests. They are gathered first and written together, which is quicker. */
export class Requests {
  private readonly rows = new Map<string, Row[]>()
  private readonly everybody: Map<unknown, Person>
  private readonly staff: Person[]
  private readonly nodes = new Set<string>()
  private readonly demo: Person
  private readonly clerk: Person

  constructor(
    private readonly db: Database,
    private readonly choices: Choices,
  ) {
    const people = (condition: string) =>
      db.all<Person>(
        `select h.id, h.objname, h.objno, h.orgid, o.objname as unit, h.mainstation, h.mainstationdesc as post, o.manager,
           (select objname from humres where id = o.manager) as managerName,
           coalesce((select c.objname from orgunitlink l join orgunit c on c.id = l.pid
             where l.oid = o.id and c.typeid = '${unitTypes.centre}'), o.objname) as centre
         from humres h join orgunit o on o.id = h.orgid where ${condition} order by objno`,
      )
    this.everybody = new Map(people('true').map(person => [person.id, person]))
    this.staff = people('seclevel < 50 and loginname = objno')
    this.demo = people("loginname = 'demo'")[0]!
    this.clerk = people("loginname = 'clerk'")[0]!
    this.put('requestbase', ...earlierRequests)
  }

  private put(table: string, ...rows: Row[]) {
    if (!this.rows.has(table)) this.rows.set(table, [])
    this.rows.get(table)!.push(...rows)
  }
  write() {
    for (const [table, rows] of this.rows) this.db.insert(table, rows)
  }

  addWorkflow({ nodes, ...workflow }: Workflow, objname = workflow.objname) {
    this.put('workflowinfo', { ...workflow, objname })
    for (const node of nodes) {
      if (this.nodes.has(node.id)) {
        reportFault(`${workflow.maintable}: 节点 ${node.id} 已属于别的布局`)
        node.id = idFrom(workflow.maintable, node.layoutid)
      }
      this.nodes.add(node.id)
    }
    for (const { fields: _fields, defaults: _defaults, quick, ...node } of nodes)
      this.put('nodeinfo', { ...node, workflowid: workflow.id, maintable: workflow.maintable, quick: Number(quick) })
  }

  /** A request at a node of a workflow, waiting for `demo` unless told otherwise; without a node it has ended. */
  add(workflow: Workflow, at: Node | undefined, settings: Partial<Journey> & { site?: string; values?: Values } = {}) {
    const { fields, layoutid, defaults } = at ?? workflow.nodes.at(-1)!
    const sample = sampleOf(workflow.maintable)
    const { id = idFrom('request', workflow.maintable, at?.id ?? ''), site = '', values: { main, tables } = {} } = settings
    const topic = topicOf(workflow.objname)
    const writers = this.staff.filter(({ unit }) => topic.units.test(unit))
    const applicant = Object.keys(fields).find(key => fields[key]!.label === '申请人') ?? ''
    const named = this.everybody.get(main?.[applicant] ?? sample.layouts?.[layoutid]?.main?.[applicant] ?? sample.main?.[applicant])
    const creator = settings.creator ?? named ?? (sample.mine ? this.demo : oneOf(writers, id))
    const { requestbase, requeststep, requestlog } = historyOf({ waitsFor: this.demo, ...settings, id, workflow, creator, at }, this.staff)
    this.put('requestbase', { ...requestbase, site })
    this.put('requeststep', ...requeststep)
    this.put('requestlog', ...requestlog)
    if (!layoutid) return

    const own = sample.layouts?.[layoutid]
    const { maintable } = workflow
    // A field that the layout fills by itself arrives empty.
    const given = {
      main: { ...Object.fromEntries(defaults.map(key => [key, ''])), ...sample.main, ...own?.main, ...main },
      tables: { ...sample.tables, ...own?.tables, ...tables },
    }
    const { requestname: title, createdate } = requestbase
    const story = new Story({ seed: id, title, topic, day: createdate!, person: creator, ownKind: ownKindOf(sample) })
    for (const [table, rows] of Object.entries(recordOf(maintable, fields, given, story, this.choices, writers)))
      for (const [n, row] of rows.entries()) this.put(table, { id: idFrom(id, table, String(n)), requestid: id, ...row })
  }

  /** All that wait for `demo` at a node: one that can be submitted, then one that the rules refuse, where a sample gives it. */
  addWaiting(workflow: Workflow, at: Node, place?: number) {
    this.add(workflow, at, { place })
    const values = sampleOf(workflow.maintable).refused?.[at.layoutid]
    if (values) this.add(workflow, at, { id: idFrom('refused', workflow.maintable, at.id), values })
  }

  /** What fills the other lists: requests that somebody else handles by now, that have ended, that are one's own; some for `clerk`. */
  addOthers(workflow: Workflow) {
    const first = workflow.nodes[1]!
    const id = (kind: string) => idFrom(kind, workflow.maintable, workflow.id)
    const other = oneOf(this.staff, id('other'))
    const n = numberFrom(id('others'))
    if (n % 2) this.add(workflow, first, { id: id('clerk'), waitsFor: this.clerk })
    if (n % 3 === 0) this.add(workflow, workflow.nodes.at(-1), { id: id('handled'), handledBy: this.demo, waitsFor: other })
    else if (n % 3 === 1) this.add(workflow, undefined, { id: id('ended'), handledBy: this.demo })
    else this.add(workflow, first, { id: id('own'), creator: this.demo, waitsFor: other })
  }

  /** Requests that open as a page of another system, and some that open on a computer only. */
  addElsewhere() {
    const names = { portal: '用印申请', bpm: '框架协议会签', computer: '固定资产盘点' }
    for (const [site, objname] of Object.entries(names)) {
      const approval = { ...startNode(idFrom('approval', site)), objname: '部门审批', dsporder: 1 }
      const workflow = { id: idFrom('workflow', site), objname, maintable: '', nodes: [startNode(idFrom('start', site)), approval] }
      this.addWorkflow(workflow)
      for (const n of ['1', '2']) this.add(workflow, approval, { id: idFrom('request', site, n), site })
    }
  }
}
