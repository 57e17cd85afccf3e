import {
  date,
  dateTime,
  defineForm,
  department,
  longText,
  number,
  type PageOf,
  person,
  record,
  request,
  type Row,
  select,
  table,
  text,
  yesNo,
} from '@/flow'

const links = {
  flowlink: request('关联流程'),
  contractnum: text('合同号'),
  projectlink: record('关联项目'),
  projectmoney: number('项目金额'),
}
const project = {
  gcxmmc: record('工程项目'),
  ismtxm: yesNo('项目标识', 'common'),
  gcfl: select('工程分类'),
}
/** What requests by payment type have of their own. */
const byType = {
  paytype: select('付款类型'),
  isoptions: select('付款选项'),
  ...links,
  processlink: request('关联申请'),
  fkxmxz: select('项目性质', '8a8ad09449e0222b0149f93af0fb5c40'),
  ...project,
  budgetitem: select('预算项目'),
  dutydepartment: department('责任部门'),
  paytermname: text('付款条件'),
  paycondition: text('付款条件代码'),
  planpaydate: date('计划付款日期'),
  signstatus: select('签收状态'),
}

const contract = {
  contractno: text('合同编号'),
  contractamount: number('合同金额'),
  contractwfk: number('合同未付金额'),
  conbalance: number('合同余额'),
  cobudgetitem: text('合同预算项目'),
  budgetamount: number('预算金额'),
  mtotalamount: number('本月累计金额'),
  bgavilamount: number('预算可用金额'),
  budgetcentralized: text('预算归口'),
  sebudgetitem: text('二级预算项目'),
}
/** What requests on a contract, or on an application without one, have of their own. */
const onGround = {
  rztype: select('入账类型'),
  yfjjenew: number('已分解金额'),
  syfdfkje: number('剩余分单金额'),
  sfsyaqscf: select('安全生产费'),
  aqscfbz: longText('安全费备注'),
  iscontract: yesNo('是否合同付款', 'common'),
  contractname: text('合同名称'),
  ...contract,
  fyys: text('费用预算', { saved: false }),
}
const application = {
  relatedwht: request('无合同申请'),
  applymoney: number('申请总金额'),
  usdmoney: number('已使用金额'),
  unusedmoney: number('未使用金额'),
}

const keysOf = <F extends object>(fields: F) => Object.keys(fields) as (keyof F & string)[]
export const keys = {
  links: keysOf(links),
  project: keysOf(project),
  byType: keysOf(byType),
  contract: keysOf(contract),
  onGround: keysOf(onGround),
  application: keysOf(application),
}

export const supplierPay = defineForm('uf_supplier_pay', {
  flowno: text('单号'),
  applydate: date('申请日期'),
  supplierno: record('供应商'),
  ifadvance: select('是否预付款'),
  ...byType,
  payamount: number('本次申请金额'),
  kjje: number('扣减金额'),
  bclkkje: number('本次扣款金额'),
  reduceamount: number('核减金额'),
  setoffmoney: number('冲抵金额'),
  realpaymoney: number('实际批准金额'),
  ...onGround,
  ...application,
  signer: person('签收人'),
  signtime: dateTime('签收时间'),
  reviewer: person('审核人'),
  isinvoice: yesNo('是否有发票', 'common'),
  invoiceamount: number('发票金额'),
  invoicenum: number('发票张数'),
  sfgwfp: select('票据类型'),
  remark: longText('备注'),
  uf_fpqd: table('发票清单', {
    fplxdm: text('发票类型代码'),
    invoicedate: date('开票日期'),
    tax: number('税额'),
    isdkfp: yesNo('是否代开发票', 'common'),
  }),
  fpqdbz: text('发票清单备注', { saved: false }),
  uf_genaralfeepay3: table('费用分摊', {
    dept: department('分摊部门'),
    ftproduct: record('分摊产品类别'),
    bxmoney: number('报销金额'),
    kjmoney: number('核减金额'),
    sjmoney: number('分摊金额'),
    inputtax: number('进项税额'),
    inputtaxout: number('税额转出'),
  }),
  sumbx: number('报销金额合计'),
  sumkj: number('核减金额合计'),
  sumsj: number('分摊金额合计'),
  shuietotal: number('进项税额合计'),
  sshuiezctotal: number('税额转出合计'),
})
export type Page = PageOf<typeof supplierPay>
export type SplitRow = Row<(typeof supplierPay)['fields'], 'uf_genaralfeepay3'>
