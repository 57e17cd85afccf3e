import { type Field, type Fields, person, request as requestField } from '../../src/flow/fields'
import type { Form } from '../../src/flow/form'
import { isTable } from '../../src/flow/items'
import { now } from '../../src/flow/values'
import type { Database } from '../database'
import { logTypes } from '../workflow'
import { idFrom, numberFrom, oneOf } from './chance'
import { type Choices, listOf } from './choices'
import { fitting } from './fitting'
import { sampleOf } from './tables'

type Row = Record<string, string | number>
interface Person {
  id: string
  objname: string
  orgid: string
  manager: string
}
interface Node {
  id: string
  layoutid: string
  dsporder: number
}
interface Workflow {
  id: string
  name: string
  form: Form<any, any>
  nodes: Node[]
}
/** What a sample request is about. */
interface Request {
  id: string
  name: string
  creator: Person
}

const nodeNames = ['部门审批', '业务审核', '中心审批', '财务审核', '分管领导审批', '归档确认']
const opinions = ['同意', '同意，请按制度办理', '情况属实，同意', '已核对，请继续']
const several = ['addPersonnel', 'multBrowser', 'checkbox']
const applicant = /申请人|审请人|发起人|登记人|经办人|提报人|填写人|创建人/
const applicantUnit = /(申请|所属|所在|发起|登记|提报).*部门/
const titles = /标题|主题/
const hour = 3_600_000

export class Requests {
  private readonly staff: Person[]
  private readonly demo: Person
  private readonly clerk: Person
  private readonly related: string[] = []
  private readonly started = Date.now()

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

  /** The nodes of a form's workflows: one for each layout, after the one at which a request is written on the computer. */
  addWorkflows(form: Form<any, any>): Workflow[] {
    const workflows = new Map<string, Workflow>()
    const { layouts = {} } = sampleOf(form.table)
    for (const layoutid of form.layoutids) {
      const { mainJson, items, rules } = form.open(layoutid)!
      const { workflowid: id, workflowname: name } = mainJson
      const workflow = workflows.get(id) ?? { id, name, form, nodes: [] }
      if (!workflows.has(id)) this.addNode(workflows.set(id, workflow).get(id)!, { id: idFrom(form.table, id), objname: '发起申请' })
      // Where the approver has something to enter, or the form does something of its own, the request must be opened.
      const { doAfterGetData, watch, watchers, submitBefore } = rules
      const quick = items.every(({ disabled }) => disabled) && ![doAfterGetData, watch, Object.keys(watchers), submitBefore].flat().length
      const objname = nodeNames[(workflow.nodes.length - 1) % nodeNames.length]
      this.addNode(workflow, { id: layouts[layoutid]?.node ?? idFrom(form.table, layoutid), layoutid, objname, quick: Number(quick) })
    }
    this.db.insert(
      'workflowinfo',
      [...workflows.values()].map(({ id, name }) => ({ id, maintable: form.table, objname: name })),
    )
    return [...workflows.values()]
  }
  private addNode({ id: workflowid, form, nodes }: Workflow, node: { id: string; layoutid?: string; objname?: string; quick?: number }) {
    const row = { layoutid: '', ...node, workflowid, maintable: form.table, dsporder: nodes.length }
    this.db.insert('nodeinfo', [row])
    nodes.push(row)
  }

  /** A request that waits at a node of a workflow; without a node it has ended. */
  add(workflow: Workflow, at: Node | undefined, settings: { id?: string; creator?: Person; waitsFor?: Person; handledBy?: Person } = {}) {
    const { form, nodes } = workflow
    const { layoutid } = at ?? nodes.at(-1)!
    const { id = idFrom('request', form.table, layoutid), waitsFor = this.demo, handledBy } = settings
    const sample = sampleOf(form.table)
    const creator = settings.creator ?? (sample.mine ? this.demo : oneOf(this.staff, id))
    const received = this.started - (numberFrom(id) % (12 * 24)) * hour - 1000 * (numberFrom(id) % 3000)
    const request = { id, creator, name: `${workflow.name}-${creator.objname}-${now(new Date(received - 9 * hour)).slice(0, 10)}` }

    this.addSteps(workflow, at, request, received, waitsFor, handledBy)
    const opened = form.open(layoutid)!
    // A field that the layout fills by itself arrives empty.
    const empty = Object.fromEntries(Object.keys(opened.defaults).map(key => [key, '']))
    const main = this.fill(form.table, opened.fields, Object.assign(empty, sample.main, sample.layouts?.[layoutid]?.main), id, request)
    this.db.insert(form.table, [{ id: idFrom(id, 'main'), requestid: id, ...main }])
    for (const [table, field] of Object.entries(opened.fields)) {
      if (!isTable(field) || field.saved === false) continue
      const given = sample.layouts?.[layoutid]?.tables?.[table] ?? sample.tables?.[table]
      const rows = given ?? Array.from({ length: 2 + (numberFrom(id, table) % 2) }, () => ({}))
      this.db.insert(
        table,
        rows.map((row, n) => ({
          id: idFrom(id, table, String(n)),
          requestid: id,
          ...this.fill(table, field.columns, row, `${id}${n}`, request),
        })),
      )
    }
    if (this.related.length < 50) this.related.push(id)
    return id
  }

  private addSteps(
    { id: workflowid, form, nodes }: Omit<Workflow, 'form'> & Partial<Workflow>,
    at: Node | undefined,
    request: Request,
    received: number,
    waitsFor: Person,
    by?: Person,
  ) {
    const { id, name: requestname, creator } = request
    const time = (back: number) => now(new Date(received - back * hour))
    const [createdate, createtime] = time(9).split(' ')
    const currentnodeid = (at ?? nodes.at(-1)!).id
    const base = { id, requestname, workflowid, maintable: form?.table ?? '', currentnodeid, creater: creator.id, createdate, createtime }
    this.db.insert('requestbase', [{ ...base, updatetime: time(0), isfinished: at ? 0 : 1 }])

    const before = nodes.slice(0, at?.dsporder)
    const done = before.length > 3 ? [before[0]!, ...before.slice(-2)] : before
    const steps = done.map((node, n) => {
      const last = n === done.length - 1
      const operator = n === 0 ? creator.id : last && by ? by.id : n === 1 ? creator.manager : oneOf(this.staff, id, n).manager
      const submitdate = time(last ? 0 : 8 - 3 * n)
      return {
        id: idFrom(id, 'step', String(n)),
        requestid: id,
        nodeid: node.id,
        operator,
        receivedate: time(9 - 3 * n),
        isreceived: 1,
        submitdate,
      }
    })
    const log = steps.map(({ id: stepid, operator, submitdate }, n) => {
      const [operatedate, operatetime] = submitdate.split(' ')
      const remark = n ? oneOf(opinions, stepid) : ''
      return { id: idFrom(stepid, 'log'), requestid: id, stepid, logtype: logTypes.submit, operator, operatedate, operatetime, remark }
    })
    const waiting = {
      id: idFrom(id, 'waiting'),
      requestid: id,
      nodeid: currentnodeid,
      operator: waitsFor.id,
      receivedate: time(0),
      isreceived: 0,
    }
    this.db.insert('requeststep', at ? [...steps, { ...waiting, submitdate: '' }] : steps)
    this.db.insert('requestlog', log)
  }

  /** Values for all that a row has not been given; '' leaves a field empty. */
  private fill(owner: string, fields: Fields, given: Row, seed: string, request: Request): Row {
    const row = { ...given }
    for (const [key, field] of Object.entries(fields)) {
      if (isTable(field) || field.saved === false || key === 'id' || key === 'requestid') continue
      row[key] ??= this.value(owner, key, field, `${seed}/${key}`, request)
      if (row[key] === '') delete row[key]
    }
    return row
  }

  private value(owner: string, key: string, field: Field<any>, seed: string, { creator, name }: Request): string | number {
    if (!('named' in field) || field.type === 'tab') return titles.test(field.label) ? name : fitting(field, seed)
    const type = listOf(field, owner, key)
    if (type === requestField('').fieldtype) return this.related.length ? oneOf(this.related, seed) : ''
    if (type === person('').fieldtype && applicant.test(field.label)) return creator.id
    if (applicantUnit.test(field.label)) return creator.orgid
    const pick = (n: string) => this.choices.pick(field, type, seed + n)
    return several.includes(field.openType ?? '') ? [...new Set([pick(''), pick('2')])].join() : pick('')
  }

  /** What fills the other lists: requests that somebody else handles by now, that have ended, that are one's own; some for `clerk`. */
  addOthers(workflows: Workflow[]) {
    const few = workflows.filter((_, n) => n % Math.ceil(workflows.length / 24) === 0)
    for (const [n, workflow] of few.entries()) {
      const first = workflow.nodes[1]!
      const last = workflow.nodes.at(-1)!
      const id = (kind: string) => idFrom(kind, workflow.form.table, workflow.id)
      this.add(workflow, first, { id: id('clerk'), waitsFor: this.clerk })
      const others = [
        () => this.add(workflow, last, { id: id('handled'), handledBy: this.demo, waitsFor: oneOf(this.staff, id('other')) }),
        () => this.add(workflow, undefined, { id: id('ended'), handledBy: this.demo }),
        () => this.add(workflow, first, { id: id('own'), creator: this.demo, waitsFor: oneOf(this.staff, id('other')) }),
      ]
      others[n % others.length]!()
    }
  }

  /** Requests that open as a page of another system, and one that opens on a computer only. */
  addElsewhere() {
    const kinds = { portal: '用印申请', bpm: '采购合同评审', computer: '固定资产盘点' }
    for (const [site, objname] of Object.entries(kinds)) {
      const id = idFrom('workflow', site)
      const node = { id: idFrom('node', site), objname: '部门审批', workflowid: id, dsporder: 1 }
      const start = { id: idFrom('start', site), objname: '发起申请', workflowid: id, dsporder: 0 }
      this.db.insert('workflowinfo', [{ id, maintable: '', objname }])
      this.db.insert('nodeinfo', [start, node])
      for (const n of [1, 2]) {
        const requestid = idFrom('request', site, String(n))
        const creator = oneOf(this.staff, requestid)
        const request = { id: requestid, name: `${objname}-${creator.objname}`, creator }
        const nodes = [start, node].map(row => ({ ...row, layoutid: '' }))
        this.addSteps({ id, name: objname, nodes }, nodes[1], request, this.started - n * hour, this.demo)
        this.db.run('update requestbase set site = ? where id = ?', site, requestid)
      }
    }
  }
}
