import { now } from '../../src/utils/dates'
import { logTypes } from '../workflow'
import { idFrom, moment, numberFrom, oneOf } from './chance'
import type { Node, Workflow } from './workflows'

export interface Person {
  id: string
  objname: string
  orgid: string
  /** The head of the person's unit. */
  manager: string
  managerName: string
  objno: string
  unit: string
  /** The centre above that unit. */
  centre: string
  mainstation: string
  post: string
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
  /** Its place at the head of the to-do list, from 1: it arrived within the last hour, which no other did. */
  place?: number
}

const minutesAgo = (minutes: number) => now(new Date(Date.now() - minutes * 60_000))
const opinions = ['同意', '同意，请按制度办理', '情况属实，同意', '已核对，请继续']

/** What the workflow system has noted of a request on its way, by table. */
export function historyOf({ id, workflow, creator, at, waitsFor, handledBy, place }: Journey, staff: Person[]) {
  const before = workflow.nodes.slice(0, at?.dsporder)
  const passed = before.length > 3 ? [before[0]!, ...before.slice(-2)] : before
  const daysAgo = place ? 0 : numberFrom(id) % 12
  /** When it left each node that it has passed; the last time is when it arrived where it is now. */
  const latest = minutesAgo(60 + (numberFrom(id) % 120))
  const times = passed.map((_, n) => moment(daysAgo + passed.length - 1 - n, id + n)).map(time => (time < latest ? time : latest))
  const arrived = place ? minutesAgo(6 * place - 3) : times.at(-1)!
  const [createdate, createtime] = times[0]!.split(' ')

  const requeststep = passed.map((node, n) => {
    const last = n === passed.length - 1
    const others = n === 1 ? creator.manager : oneOf(staff, id, n).manager
    const operator = n === 0 ? creator.id : last && handledBy ? handledBy.id : others
    const dates = { receivedate: times[n - 1] ?? times[0]!, submitdate: last ? arrived : times[n]! }
    return { id: idFrom(id, 'step', String(n)), requestid: id, nodeid: node.id, operator, isreceived: 1, ...dates }
  })
  const requestlog = requeststep.map(({ id: stepid, operator, submitdate }, n) => {
    const [operatedate, operatetime] = submitdate.split(' ')
    const remark = n ? oneOf(opinions, stepid) : ''
    return { id: idFrom(stepid, 'log'), requestid: id, stepid, logtype: logTypes.submit, operator, operatedate, operatetime, remark }
  })
  if (at) {
    const dates = { receivedate: arrived, submitdate: '' }
    requeststep.push({ id: idFrom(id, 'waiting'), requestid: id, nodeid: at.id, operator: waitsFor.id, isreceived: 0, ...dates })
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
    updatetime: arrived,
    isfinished: at ? 0 : 1,
  }
  return { requestbase, requeststep, requestlog }
}
