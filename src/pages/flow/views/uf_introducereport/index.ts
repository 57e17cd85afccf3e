import { defineForm, field, fillAnew, onAnyFailure, type PageOf } from '@/flow'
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
type Key = keyof typeof report.fields

/** Fills these fields with what is found for a choice. */
const take =
  (choice: 'customercode' | 'projectname', keys: Key[], ask: (page: Page, chosen: string) => Promise<Partial<Record<Key, string>>[]>) =>
  async (page: Page) => {
    const { formData, opening } = page
    const chosen = formData[choice]
    // Of a customer or project without a record of its own, the applicant has told himself.
    if (!opening || chosen) await fillAnew(page, keys, onAnyFailure(ask(page, chosen), undefined), formData)
  }

const fillContract = take('customercode', ['signdate', 'contractquantity'], ({ find, formData }, customer) =>
  find.contractInForce(customer, formData.takedapt),
)
const fillCustomer = take('customercode', ['customername', 'linkman', 'linkphone', 'custaddress'], ({ find }, customer) =>
  find.customerContact(customer),
)
/** Fills in the project's number and address, and what was shipped to it. */
const watchProjectname = [
  take('projectname', ['condeno', 'projaddress'], ({ find }, project) => find.project(project)),
  take('projectname', ['xmchl'], ({ find }, project) => find.shipped(project)),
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
