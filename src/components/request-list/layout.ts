import { findWaiting } from '@/flow/sending/waiting'
import type { FlowType, Place } from '@/store/flow'
import { api, type Reply, request } from '@/utils/request'

/** How a request opens: "1" as a form of this app, "2" as a web form of the office portal, "-1" or anything else not on the phone. */
export interface FormLayout {
  gototype: string
  formpath: string
  requestid: string
  formlayoutid: string
}
type Row = Omit<Place, 'layoutid'> & { workflowid: string }

export const askForLayout = (type: FlowType, { requestid, workflowid, currentnode: nodeid }: Row): Promise<Reply<FormLayout | null>> =>
  request(api.getFlowFormlayoutInfo, { isdo: type === '1' ? '0' : '1', requestid, workflowid, nodeid }, { showLoading: false })

async function askForList(question: object): Promise<Row[] | null> {
  const { code, data } = await request(api.getApprovalTodoList, question, { showLoading: false })
  if (code !== 200) throw new Error('no to-do list')
  return data
}

/**
 * Where a form page stands that was opened by its address, as after a reload. An address only names a request: whether it is the user's turn,
 * at which node and with which form, the gateway says. Gives the form's address, too; nothing when the phone has none.
 */
export async function findPlace(row: Row): Promise<(Place & { flowType: FlowType; formpath: string }) | undefined> {
  const waiting = await findWaiting(row, askForList)
  const flowType = waiting ? '1' : '2'
  const { currentnode, requestname } = waiting ?? row
  const { code, data } = await askForLayout(flowType, { ...row, currentnode })
  if (code !== 200 || !data) throw new Error('no layout')
  if (data.gototype === '1')
    return { requestid: row.requestid, currentnode, requestname, layoutid: data.formlayoutid, flowType, formpath: data.formpath }
}
