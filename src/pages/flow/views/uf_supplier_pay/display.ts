import { isNo, isYes } from '@/flow'
import { keys, linked, type Page, withOptions } from './fields'

const withoutContract = '8a8ad0944a053b53014a0871b24b4da8'
const withNature = ['8a8ad0944a516e3f014a5628282a2ec1', '8a8ad0944a516e3f014a5628282a2ec3', '8a8ad09449e0222b0149f93b1f205c41']
const projects = ['8a8acee278ca79350178cb2d390f3594', '8a8acee278ca79350178cb2d8965359c', '8a8acee279a7e2ef0179ab87bc534742']

export const hasNature = (paytype: string) => withNature.includes(paytype)
export const isProject = (nature: string) => projects.includes(nature)

/** A payment rests on a contract, or on an application to pay without one. */
export function showGround({ formData, show }: Page) {
  show([...keys.contract, 'fyys'], isYes(formData.iscontract))
  show(keys.application, isNo(formData.iscontract))
}
/** The same where whatever has no contract has an application. */
export function showContractName({ formData, show }: Page) {
  const onContract = isYes(formData.iscontract)
  show([...keys.contract, 'contractname'], onContract)
  show('fyys', false)
  show(keys.application, !onContract)
}
/** A number like A1_2 belongs to a part of a divided request. */
export const showParts = ({ formData, show }: Page) => show(['yfjjenew', 'syfdfkje'], formData.flowno.includes('_'))

/** One payment type asks whether the payment follows a contract or another request; the fields of the answer show. */
export function showOptions(page: Page) {
  const { formData, show } = page
  const optional = formData.paytype === withOptions
  show('isoptions', optional)
  if (optional) showLinks(page)
  else show([...keys.links, 'processlink'], false)
}
export function showLinks({ formData, show }: Page) {
  show(keys.links, formData.isoptions === linked.contract)
  show('processlink', formData.isoptions === linked.request)
}
export const showNature = ({ formData, show }: Page) => show('fkxmxz', hasNature(formData.paytype))
export const showProject = ({ formData, show }: Page) => show(keys.project, isProject(formData.fkxmxz))
/** An application to pay without a contract belongs to one payment type only. */
export const showApplication =
  (...fields: ('budgetitem' | 'dutydepartment' | (typeof keys.application)[number])[]) =>
  ({ formData, show }: Page) =>
    show(fields, formData.paytype === withoutContract)
export const showWholeApplication = showApplication('budgetitem', 'dutydepartment', ...keys.application)
