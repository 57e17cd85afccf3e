import { now } from '../../src/flow/values'
import { logTypes } from '../workflow'
import { idFrom, numberFrom, oneOf } from './chance'
import type { Node, Workflow } from './workflows'

export interface Person {
  id: string
  objname: string
  orgid: string
  /** The head of the person's unit. */
  manager: string
}
export interface Journey {
  id: string
  workflow: Workflow
  creator: Person
  /** Where it waits; nowhere when it has ended. */
  at?: Node
  waitsFor: Person
  /** Who did the last step. */
  handledBy?: Person
  /** When it arrived. */
  hoursAgo?: number
}

const hour = 3_600_000
const opinions = ['同意', '同意，请按制度办理', '情况属实，同意', '已核对，请继续']

/** What the workflow system has noted of a request on its way, by table. */
export function historyOf(journey: Journey, staff: Person[]) {
  const { id, workflow, creator, at, waitsFor, handledBy, hoursAgo = (numberFrom(id) % 7000) / 24 } = journey
  const arrived = Date.now() - hoursAgo * hour
  const time = (hoursBefore: number) => now(new Date(arrived - hoursBefore * hour))
  const [createdate, createtime] = time(9).split(' ')
  const before = workflow.nodes.slice(0, at?.dsporder)
  const passed = before.length > 3 ? [before[0]!, ...before.slice(-2)] : before

  const requeststep = passed.map((node, n) => {
    const last = n === passed.length - 1
    const others = n === 1 ? creator.manager : oneOf(staff, id, n).manager
    const operator = n === 0 ? creator.id : last && handledBy ? handledBy.id : others
    const times = { receivedate: time(9 - 3 * n), submitdate: time(last ? 0 : 8 - 3 * n) }
    return { id: idFrom(id, 'step', String(n)), requestid: id, nodeid: node.id, operator, isreceived: 1, ...times }
  })
  const requestlog = requeststep.map(({ id: stepid, operator, submitdate }, n) => {
    const [operatedate, operatetime] = submitdate.split(' ')
    const remark = n ? oneOf(opinions, stepid) : ''
    return { id: idFrom(stepid, 'log'), requestid: id, stepid, logtype: logTypes.submit, operator, operatedate, operatetime, remark }
  })
  if (at) {
    const times = { receivedate: time(0), submitdate: '' }
    requeststep.push({ id: idFrom(id, 'waiting'), requestid: id, nodeid: at.id, operator: waitsFor.id, isreceived: 0, ...times })
  }
  const requestbase = {
    id,
    requestname: `${workflow.objname}-${creator.objname}`,
    workflowid: workflow.id,
    maintable: workflow.maintable,
    currentnodeid: (at ?? workflow.nodes.at(-1)!).id,
    creater: creator.id,
    createdate,
    createtime,
    updatetime: time(0),
    isfinished: at ? 0 : 1,
  }
  return { requestbase, requeststep, requestlog }
}
