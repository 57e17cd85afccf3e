import { assumed, beside, defineForm, field, keysOf, type PageOf, type Row } from '@/flow'
import type * as lookups from './lookups.server'
import { noSafetyFee } from '../shared/paymentChecks'

export const signed = '8a8ad09448ba3de20148bec97d410230'
export const unsigned = '8a8ad09448ba3de20148bec97d410231'

export const withOptions = '8a8ad0de60b0262b0160c474293e0b58'
export const linked = { contract: '8a8ad09449e0222b0149f93c65d85c4b', request: '8a8ad09449e0222b0149f93c65d85c4c' }

const links = {
  flowlink: field.request('关联流程'),
  contractnum: field.text('合同号'),
  projectlink: field.record('关联项目'),
  projectmoney: field.money('项目金额'),
}
const project = {
  gcxmmc: field.record('工程项目'),
  ismtxm: field.select('项目标识'),
  gcfl: field.select('工程分类'),
}
/** What requests by payment type have of their own. */
const byType = {
  paytype: field.select('付款类型', beside(withOptions)),
  isoptions: field.select('付款选项', beside(linked.contract)),
  ...links,
  processlink: field.request('关联申请'),
  fkxmxz: field.select('项目性质', '8a8ad09449e0222b0149f93af0fb5c40'),
  ...project,
  budgetitem: field.select('预算项目'),
  dutydepartment: field.department('责任部门'),
  paytermname: field.text('付款条件'),
  paycondition: field.text('付款条件代码'),
  invoicedate: field.date('发票日期'),
  planpaydate: field.date('计划付款日期'),
  signstatus: field.select('签收状态', beside(signed)),
}

const contract = {
  contractno: field.text('合同编号'),
  contractamount: field.money('合同金额'),
  contractwfk: field.money('合同未付金额'),
  conbalance: field.money('合同余额'),
  cobudgetitem: field.text('合同预算项目'),
  budgetamount: field.money('预算金额'),
  mtotalamount: field.money('本月累计金额'),
  bgavilamount: field.money('预算可用金额'),
  budgetcentralized: field.text('预算归口'),
  sebudgetitem: field.text('二级预算项目'),
}
/** What requests on a contract, or on an application without one, have of their own. */
const onGround = {
  rztype: field.select('入账类型'),
  yfjjenew: field.money('已分解金额'),
  syfdfkje: field.money('剩余分单金额'),
  sfsyaqscf: field.select('安全生产费', beside(noSafetyFee)),
  aqscfbz: field.longText('安全费备注'),
  iscontract: field.yesNo('是否合同付款', 'common'),
  contractname: field.text('合同名称'),
  ...contract,
  fyys: field.text('费用预算', { saved: false }),
}
const application = {
  relatedwht: field.request('无合同申请'),
  applymoney: field.money('申请总金额'),
  usdmoney: field.money('已使用金额'),
  unusedmoney: field.money('未使用金额'),
}

export const keys = {
  links: keysOf(links),
  project: keysOf(project),
  byType: keysOf(byType),
  contract: keysOf(contract),
  onGround: keysOf(onGround),
  application: keysOf(application),
}

export const supplierPay = defineForm('uf_supplier_pay', {
  flowno: field.text('单号'),
  applydate: field.date('申请日期'),
  supplierno: field.record('供应商'),
  ifadvance: field.select('是否预付款'),
  ...byType,
  payamount: field.money('本次申请金额'),
  kjje: field.money('扣减金额'),
  bclkkje: field.money('本次扣款金额'),
  reduceamount: field.money('核减金额'),
  setoffmoney: field.money('冲抵金额'),
  realpaymoney: field.money('实际批准金额'),
  ...onGround,
  ...application,
  signer: field.person('签收人'),
  signtime: field.dateTime('签收时间'),
  reviewer: field.person('审核人'),
  ...assumed({ isinvoice: field.yesNo('是否有发票', 'common') }),
  invoiceamount: field.money('发票金额'),
  invoicenum: field.number('发票张数'),
  sfgwfp: field.select('票据类型'),
  remark: field.longText('备注'),
  uf_fpqd: field.table('发票清单', {
    fplxdm: field.text('发票类型代码'),
    invoicedate: field.date('开票日期'),
    tax: field.money('税额'),
    isdkfp: field.yesNo('是否代开发票', 'common'),
  }),
  fpqdbz: field.text('发票清单备注', { saved: false }),
  uf_genaralfeepay3: field.table('费用分摊', {
    dept: field.department('分摊部门'),
    ftproduct: field.record('分摊产品类别'),
    bxmoney: field.money('报销金额'),
    kjmoney: field.money('核减金额'),
    sjmoney: field.money('分摊金额'),
    inputtax: field.money('进项税额'),
    inputtaxout: field.money('税额转出'),
  }),
  sumbx: field.money('报销金额合计'),
  sumkj: field.money('核减金额合计'),
  sumsj: field.money('分摊金额合计'),
  shuietotal: field.money('进项税额合计'),
  sshuiezctotal: field.money('税额转出合计'),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof supplierPay>
export type SplitRow = Row<(typeof supplierPay)['fields'], 'uf_genaralfeepay3'>
