import { field } from '@/flow'
import { useUser } from '@/store/user'
import { today } from '@/utils/dates'
import { readOnly, required } from './entries'

/** What most requests begin with. */
export const heading = {
  title: required(field.text('标题')),
  reqman: readOnly(field.person('申请人')),
  reqdept: readOnly(field.department('申请部门')),
  reqdate: readOnly(field.text('申请时间')),
}

/** The user as the value of a person field. */
export function userAs(key: string): Record<string, string> {
  const { id = '', objname = '' } = useUser().userInfo
  return { [key]: id, [`${key}_name`]: objname }
}

/** The values of the heading. */
export function headingOf(title: string) {
  const { objname, extrefobjfield12: reqdept = '', extrefobjfield12Desc: reqdept_name = '' } = useUser().userInfo
  return { title: [title, objname, today()].filter(Boolean).join('-'), ...userAs('reqman'), reqdept, reqdept_name, reqdate: today() }
}

/** The notes under a form, a paragraph each. */
export const notes = (...lines: string[]) => field.note(`<div style="color: #c82d34"><b>${lines.join('<br>')}</b></div>`)

/** What is wrong with a span of time. */
export const spanFault = (from: string, to: string) => (from >= to ? '结束时间不得早于开始时间' : undefined)

/** How a picker of requests offers only those of these workflows. */
export const ofWorkflows = (...workflowids: string[]) => ({ filter: { condition: 'requestsOfWorkflows', conditionParams: [workflowids] } })
