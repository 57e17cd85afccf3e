import { defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const report = defineForm('uf_introducereport', {
  takedapt: field.department('承接部门'),
  customercode: field.customer('经销商'),
  customername: field.text('客户名称'),
  linkman: field.text('联系人'),
  linkphone: field.text('联系电话'),
  custaddress: field.text('客户地址'),
  signdate: field.date('合同开始日期'),
  contractquantity: field.money('合同金额'),
  projectname: field.record('项目名称'),
  condeno: field.text('项目编号'),
  projaddress: field.text('项目地址'),
  xmchl: field.money('项目出货金额'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof report>
type Values = Partial<Record<keyof typeof report.fields, string>>

/** Writes the first record that is found for a choice, or `none` where the server knows of none. */
async function take(
  { formData, opening }: Page,
  choice: 'customercode' | 'projectname',
  ask: (chosen: string) => Promise<Values[]>,
  none: Values,
) {
  // Of a customer or project without a record of its own, the applicant has told himself.
  if (opening && !formData[choice]) return
  // Whatever the server answers, what belonged to the choice before must not be saved under another.
  Object.assign(formData, none)
  const found = await onAnyFailure(ask(formData[choice]), undefined)
  if (found) Object.assign(formData, found[0])
}

const fillContract = (page: Page) =>
  take(page, 'customercode', customer => page.find.contractInForce(customer, page.formData.takedapt), {
    signdate: '',
    contractquantity: '',
  })
const fillCustomer = (page: Page) =>
  take(page, 'customercode', customer => page.find.customerContact(customer), {
    customername: '',
    linkman: '',
    linkphone: '',
    custaddress: '',
  })
/** Fills in the project's number and address, and what was shipped to it. */
const watchProjectname = [
  (page: Page) => take(page, 'projectname', project => page.find.project(project), { condeno: '', projaddress: '' }),
  (page: Page) => take(page, 'projectname', project => page.find.shipped(project), { xmchl: '' }),
]

/** Registers the customer or project that an employee introduced, with the dealer's contract and what was shipped. */
export default report.workflow('8a8ad094528c6a5e015307d9eb511c7d', '全员营销介绍报备', {
  '8a8ad094528c6a5e015307d87d791c3b': {
    edit: ['customercode', 'projectname'],
    watchers: { customercode: [fillContract, fillCustomer], projectname: watchProjectname },
  },
  '8a8ad0945334e792015397e58f0c6549': { edit: ['customercode'], watchers: { customercode: fillContract } },
  '8a8acee272b57a330172bac2a7ce759b': {},
  '8a8ad094528c6a5e015307d2db261c17': {},
  '8a8ad094528c6a5e015307d917861c51': {},
  '8a8ad094528c6a5e015307d93d2f1c67': {},
})
