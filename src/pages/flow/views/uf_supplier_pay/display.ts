import { isNo, isYes } from '@/flow'
import type { Page } from './fields'

const contract = [
  'contractno',
  'contractamount',
  'contractwfk',
  'conbalance',
  'cobudgetitem',
  'budgetamount',
  'mtotalamount',
  'bgavilamount',
  'budgetcentralized',
  'sebudgetitem',
] as const
export const application = ['relatedwht', 'applymoney', 'usdmoney', 'unusedmoney'] as const
const links = ['flowlink', 'contractnum', 'projectlink', 'projectmoney'] as const
export const project = ['gcxmmc', 'ismtxm', 'gcfl'] as const

/** What only requests on a contract or an application have. */
export const onGround = [
  ...['iscontract', 'contractname', 'fyys', 'rztype', 'bclkkje', 'reduceamount', 'setoffmoney'],
  ...['yfjjenew', 'syfdfkje', 'sfsyaqscf', 'aqscfbz'],
  ...contract,
] as const
/** What only requests by payment type have. */
export const byType = [
  ...['paytype', 'isoptions', 'processlink', 'fkxmxz', 'budgetitem', 'dutydepartment', 'kjje'],
  ...['paytermname', 'paycondition', 'planpaydate', 'signstatus'],
  ...links,
  ...project,
] as const

export const withoutContract = '8a8ad0944a053b53014a0871b24b4da8'
const withOptions = '8a8ad0de60b0262b0160c474293e0b58'
const linked = { contract: '8a8ad09449e0222b0149f93c65d85c4b', request: '8a8ad09449e0222b0149f93c65d85c4c' }
const withNature = ['8a8ad0944a516e3f014a5628282a2ec1', '8a8ad0944a516e3f014a5628282a2ec3', '8a8ad09449e0222b0149f93b1f205c41']
const projects = ['8a8acee278ca79350178cb2d390f3594', '8a8acee278ca79350178cb2d8965359c', '8a8acee279a7e2ef0179ab87bc534742']

export const hasNature = (paytype: string) => withNature.includes(paytype)
export const isProject = (nature: string) => projects.includes(nature)

/** A payment rests on a contract, or on an application to pay without one. */
export function showGround({ formData, show }: Page) {
  show([...contract, 'fyys'], isYes(formData.iscontract))
  show(application, isNo(formData.iscontract))
}
/** The same where whatever has no contract has an application. */
export function showContractName({ formData, show }: Page) {
  const onContract = isYes(formData.iscontract)
  show([...contract, 'contractname'], onContract)
  show('fyys', false)
  show(application, !onContract)
}
/** A number like A1_2 belongs to a part of a divided request. */
export const showParts = ({ formData, show }: Page) => show(['yfjjenew', 'syfdfkje'], formData.flowno.includes('_'))

export function showOptions({ formData, show }: Page) {
  const optional = formData.paytype === withOptions
  show('isoptions', optional)
  if (!optional) show([...links, 'processlink'], false)
}
export function showLinks({ formData, show }: Page) {
  show(links, formData.isoptions === linked.contract)
  show('processlink', formData.isoptions === linked.request)
}
export const showNature = ({ formData, show }: Page) => show('fkxmxz', hasNature(formData.paytype))
export const showProject = ({ formData, show }: Page) => show(project, isProject(formData.fkxmxz))
