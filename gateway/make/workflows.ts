import type { Fields } from '../../src/flow/definition/fields'
import type { Form } from '../../src/flow/definition/form'
import { isTable } from '../../src/flow/definition/items'
import { idFrom } from './chance'
import { sampleOf } from './tables'

export interface Node {
  id: string
  objname: string
  dsporder: number
  /** What opens there; nothing on the phone where a request is written. */
  layoutid: string
  fields: Fields
  /** Fields that the layout fills by itself. */
  defaults: string[]
  /** No money is at stake, nothing is to be entered, and the form does nothing of its own: the request may be submitted unopened. */
  quick: boolean
}
export interface Workflow {
  id: string
  objname: string
  maintable: string
  nodes: Node[]
}

const names = ['部门审批', '业务审核', '中心审批', '财务审核', '分管领导审批', '归档确认']
export const startNode = (id: string): Node => ({
  id,
  objname: '发起申请',
  dsporder: 0,
  layoutid: '',
  fields: {},
  defaults: [],
  quick: false,
})

const money = /金额|额度|利率|贴息/
const moneyMatter = /款|赊销|贴息|返利|补贴|比价/
const isAboutMoney = (fields: Fields): boolean =>
  Object.values(fields).some(field => (isTable(field) ? isAboutMoney(field.columns) : !!field.money || money.test(field.label)))

/** Each layout in a workflow. Layouts that may belong to several are dealt out in their order, `again` where there are too few. */
function placesOf(form: Form<any, any>) {
  const groups = new Map<string, string[]>()
  for (const layoutid of form.layoutids) {
    const workflows = form.workflowsOf(layoutid).join()
    groups.set(workflows, [...(groups.get(workflows) ?? []), layoutid])
  }
  return [...groups].flatMap(([joined, layoutids]) => {
    const workflows = joined.split(',')
    const count = Math.max(workflows.length, layoutids.length)
    return Array.from({ length: count }, (_, n) => ({
      layoutid: layoutids[n % layoutids.length]!,
      workflowid: workflows[Math.floor((n * workflows.length) / count)]!,
      again: n >= layoutids.length,
    }))
  })
}

/** The workflows of a form with a node for each layout, after the one at which a request is written on the computer. */
export function workflowsOf(form: Form<any, any>): Workflow[] {
  const workflows = new Map<string, Workflow>()
  const { layouts = {} } = sampleOf(form.table)
  for (const { layoutid, workflowid, again } of placesOf(form)) {
    const { mainJson, fields, defaults, items, rules, hideButtons } = form.open(layoutid, workflowid)!
    const { workflowid: id, workflowname: objname } = mainJson
    const workflow = workflows.get(id) ?? { id, objname, maintable: form.table, nodes: [startNode(idFrom('start', form.table, id))] }
    workflows.set(id, workflow)
    const { doAfterGetData, watch, watchers, submitBefore } = rules
    workflow.nodes.push({
      id: again ? idFrom(form.table, layoutid, id) : (layouts[layoutid]?.node ?? idFrom(form.table, layoutid)),
      objname: names[(workflow.nodes.length - 1) % names.length]!,
      dsporder: workflow.nodes.length,
      layoutid,
      fields,
      defaults: Object.keys(defaults).filter(key => key in fields),
      quick:
        !form.isOutline &&
        !isAboutMoney(fields) &&
        !moneyMatter.test(objname) &&
        items.every(({ disabled, isHidden }) => disabled || isHidden) &&
        ![doAfterGetData, watch, submitBefore, hideButtons, ...[watchers, defaults].map(Object.keys)].flat().length,
    })
  }
  return [...workflows.values()]
}

const variants = ['上海工厂', '成都工厂', '广州工厂', '营销中心', '研发中心', '防水公司', '工程直销', '供应链']

/** What the server calls the workflows, by id: of those that the forms call alike, all but the first say for whom they are. */
export function distinctNames(workflows: Workflow[]): Map<string, string> {
  const names = new Map<string, string>()
  const counts = new Map<string, number>()
  for (const { id, objname } of workflows) {
    if (names.has(id)) continue
    const before = counts.get(objname) ?? 0
    counts.set(objname, before + 1)
    names.set(id, before ? `${objname}（${variants[before - 1] ?? before + 1}）` : objname)
  }
  return names
}
