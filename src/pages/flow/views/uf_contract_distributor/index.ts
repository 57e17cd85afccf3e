import { assumed, beside, defineForm, field, keysOf, num, onAnyFailure, onRefusalOnly, type PageOf } from '@/flow'
import { projectDivisions } from '../shared/ids'
import type * as lookups from './lookups.server'

const inForce = '8a8ad0a03c8ba46d013c8fc1a8740c57'
const extension = '8a8ad0205d9d515d015da0e5be912d29'
const repeated = '合同编号重复，请退回删除流程，重新发起'

const requested = assumed({
  htyq: field.select('合同要求'),
  contractno: field.text('原合同编号'),
  originaldate: field.date('原合同到期日'),
  khlx: field.select('客户类型'),
  directcleartype: field.select('直营结算方式'),
  contracttype: field.select('合同类型'),
  paymentdays: field.integer('账期(天)'),
  companyname: field.text('签约公司'),
  companycode: field.text('签约公司代码'),
  lskhcs: field.text('历史客户情况'),
})

const contract = defineForm('uf_contract_distributor', {
  contractid: field.text('合同编号'),
  distributorname: field.customer('经销商'),
  signdept: field.department('签约部门'),
  contractsum: field.money('合同金额'),
  startdate: field.date('开始日期'),
  enddate: field.date('结束日期'),
  state: field.select('合同状态', beside(inForce)),
  ...requested,
  ...assumed({ dept: field.department('申请部门'), enclosure: field.files('合同文本') }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof contract>

/** The request's own record is one of those counted. */
const isRepeated = async ({ formData, value }: Page) => num(await onRefusalOnly(value.contractsNumbered(formData.contractid), '')) >= 2

async function warnOfRepeat(page: Page) {
  if (await onAnyFailure(isRepeated(page), false)) page.toast(repeated)
}

function showContractFields({ formData, show }: Page) {
  const company = ['companyname', 'companycode', 'enclosure'] as const
  if (formData.htyq === extension) return show([...company, 'lskhcs'], false)
  show(['contractno', 'originaldate', 'khlx', 'directcleartype'], false)
  if (!projectDivisions.includes(formData.dept)) show(['contracttype', 'paymentdays', ...company], false)
}

/** Records the distribution contract with a dealer. */
export default contract.workflow('8a8ad0944cf8c221014cf993101007ae', '经销合同申请', {
  any: {},
  'contract-state': {
    task: '填写合同状态，并核对是否重复',
    hide: keysOf(requested),
    edit: ['state!'],
    doAfterGetData: [({ clear }) => clear('state'), warnOfRepeat],
    submitBefore: async page => page.refuseIf(await isRepeated(page), repeated),
  },
  'contract-request': { task: '查看合同申请的内容', doAfterGetData: showContractFields },
})
