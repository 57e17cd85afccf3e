import { assumed, defineForm, field, type PageOf } from '@/flow'
import { cashItem, company, lineColumns } from '../shared/paymentLines'
import type * as lookups from './lookups.server'

export const payRequest = defineForm('uf_payrequest', {
  flowno: field.text('单号'),
  iscontract: field.yesNo('是否有合同', 'common'),
  contractno: field.record('合同编号'),
  totalamount: field.money('合同总金额'),
  payamount: field.money('合同已付金额'),
  unpayamount: field.money('合同未付金额'),
  relateapply: field.request('关联申请'),
  applyamount: field.money('申请金额'),
  payamount1: field.money('申请已付金额'),
  unpayamount1: field.money('申请未付金额'),
  paytype: field.select('付款类型'),
  company,
  selectpayee: field.record('收款人'),
  receiptobjno: field.text('收款方编号'),
  receiptobjname: field.text('收款方'),
  bankname: field.text('户名'),
  bankaccount: field.text('银行账号'),
  banknumber: field.text('开户行行号'),
  bankcode: field.text('银行代码'),
  bank: field.text('银行'),
  abcpccode: field.text('省市代码'),
  abcpcname: field.text('省市'),
  ispublic: field.select('对公/对私'),
  paymoney: field.money('付款金额'),
  paydate: field.date('付款日期'),
  cashitem: cashItem,
  money1: field.money('基本工资'),
  money2: field.money('岗位工资'),
  money3: field.money('绩效工资'),
  money4: field.money('奖金'),
  money5: field.money('加班费'),
  money6: field.money('津贴'),
  money7: field.money('补贴'),
  money8: field.money('其他应发'),
  dedumoney: field.money('扣款金额'),
  totalmoney: field.money('薪资合计金额'),
  relateinvo: field.record('关联发票'),
  linkvoucher: field.record('关联凭证'),
  wbsno: field.text('WBS编号'),
  yjzzs: field.money('应交增值税'),
  cswhjss: field.money('城市维护建设税'),
  jyffj: field.money('教育费附加'),
  dfjyfj: field.money('地方教育附加'),
  yhs: field.money('印花税'),
  grsds: field.money('个人所得税'),
  qysds: field.money('企业所得税'),
  sljszl: field.money('水利建设基金'),
  ghjf: field.money('工会经费'),
  qt: field.money('其他'),
  shjje: field.money('税费合计金额'),
  bcdltype: field.select('银企直联付款'),
  splittotal: field.money('拆分合计金额'),
  /** The most that one line may pay through online banking, and the same in units of 10,000. */
  BCDL_MAXAMOUNT: field.money('网银付款限额'),
  BCDL_MAXAMOUNT_W: field.money('网银付款限额(万元)'),
  wasPayeeAsked: field.memo<boolean>(),
  uf_salarydatail: field.table(
    '薪资明细',
    assumed({ objname: field.text('部门'), money: field.money('金额'), remark: field.text('备注') }),
  ),
  uf_bcdl_payinfo: field.table('付款明细', lineColumns),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof payRequest>

export const contract = ['contractno', 'totalamount', 'payamount', 'unpayamount'] as const
export const application = ['relateapply', 'applyamount', 'payamount1', 'unpayamount1'] as const
export const salary = ['money1', 'money2', 'money3', 'money4', 'money5', 'money6', 'money7', 'money8', 'dedumoney', 'totalmoney'] as const
export const taxes = ['wbsno', 'yjzzs', 'cswhjss', 'jyffj', 'dfjyfj', 'yhs', 'grsds', 'qysds', 'sljszl', 'ghjf', 'qt', 'shjje'] as const
