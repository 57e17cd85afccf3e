import { isYes, minLength, onAnyFailure, onRefusalOnly, refuseIfFound, showWhen } from '@/flow'
import { contactSummary } from '../shared/dealerAssessments'
import { type Page, projectValues, ruralValues } from './fields'

/** Shows the values of the rural programme, or those of projects. */
export const showAndHide = showWhen('iftowncust', isYes, ruralValues, projectValues)

export function nameApplicationType({ formData }: Page) {
  formData.typeid_name = isYes(formData.iftowncust) ? '美丽乡村招商申请' : '工程漆/大地产客户招商申请'
}

export async function titleAfterCustomer({ formData, value }: Page) {
  const name = await onAnyFailure<string | undefined>(value.customerName(formData.custname), undefined)
  if (name !== undefined) formData.title = `防水事业部招商评估-${name}`
}

export async function showContact({ formData, find }: Page) {
  const [customer] = await onAnyFailure(find.customerContact(formData.custname), [])
  if (customer) formData.pcck_name = contactSummary(customer, ' ')
}

export const notInApproval = (message: string) =>
  refuseIfFound(({ formData, find }: Page) => onRefusalOnly(find.runningAssessments(formData.custname), []), message)

export const notInApprovalOfDepartment = (message: string) =>
  refuseIfFound(async ({ formData, find }: Page) => {
    const running = await onAnyFailure(find.runningAssessments(formData.custname), [])
    return running.filter(({ createdept }) => createdept === formData.createdept)
  }, message)

const salesOpinions = [
  ['xymdpgyj', 20, '销售经理现有门店评估意见不能少于20字!'],
  ['xszclpgyj', 20, '销售经理行驶证车辆评估意见不能少于20字!'],
  ['khtdpgyj', 20, '销售经理客户团队评估意见不能少于20字!'],
  ['fbzgpgyj', 50, '销售经理分布主管评估意见不能少于50字!'],
] as const
export const salesOpinionKeys = salesOpinions.map(([key]) => key)
export const salesOpinionsGiven = salesOpinions.map(([key, least, message]) => minLength(key, least, message))

/** The provincial manager may leave a text empty, but not brief. */
export function nothingBrief({ formData, rows, refuseIf }: Page) {
  const isBrief = ({ length }: string, least: number) => length > 0 && length < least
  for (const [key, least, message] of salesOpinions) refuseIf(isBrief(formData[key], least), message)
  refuseIf(isBrief(formData.sqpgyj, 20), '省区经理评估意见不能少于20字!')
  for (const [n, { bfnr }] of rows('uf_furniture_mlxc_sqjl').entries())
    refuseIf(isBrief(bfnr, 50), `美丽乡村省区经理拜访表第${n + 1}行拜访考察工作详细内容不能少于50字!`)
}
