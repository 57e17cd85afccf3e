import { defineForm, field, type PageOf, type Row } from '@/flow'
import { creditorgtype, credittype, customerLevel, sellcredittype } from '../shared/creditSales'
import { pickers } from '../shared/ids'
import type * as lookups from './lookups.server'

/** The dealer's lines in force: formal ones, unsecured and against a mortgage, and the temporary one. */
export type LiveCredit = Record<'lineofxycredit' | 'lineofdycredit' | 'creditline', string>

export const form = defineForm('uf_deptdistrcredit', {
  flowno: field.text('单号'),
  distrname: field.record('经销商'),
  distrdept: field.record('归属事业部', pickers.division),
  distrbigregion: field.department('大区'),
  province: field.department('省区'),
  creditorgtype,
  velto_creditorg: field.text('授信组织', { saved: false }),
  custlevel: customerLevel,
  xypj: field.text('信用评级'),
  credittype,
  sellcredittype,
  lastcreditamount: field.money('原赊销额度'),
  applycreditamount: field.money('经销商申请额度'),
  modifcreditamount: field.money('调整额度'),
  validenddate: field.date('申请有效期至'),
  availcreditamount: field.money('尚可用额度'),
  overdueamount: field.money('逾期欠款'),
  lastfinishratio: field.number('上年达成率', { hint: '单位：%' }),

  uf_sxxmzmxlszx: field.table('各事业部授信明细', {
    dept: field.record('事业部', pickers.division),
    contractity: field.number('合同量'),
    sqsxze: field.money('申请授信总额'),
    spsxed: field.money('审批授信额度'),
    ksxje: field.money('可授信金额'),
    cgjyed: field.money('可授信余额'),
  }),
  /** What each row was approved at when this node opened: it may go no higher. */
  spsed: field.memo<string[]>(),
  depththj: field.number('合同量合计'),
  ksxzje: field.money('可授信总金额'),
  spsxedhj: field.money('审批额度合计'),
  cgjyzyez: field.money('可授信总余额'),

  sumwfhl: field.number('未发货量合计'),
  undeliveredvolume: field.number('未发货量'),
  uf_creditprojectdetails: field.table('项目授信明细', {
    sqcredited: field.money('申请授信额度'),
    ksxje: field.money('可授信金额'),
    jycredited: field.money('建议授信额度'),
  }),
  hjjycredited: field.money('合计建议授信额度'),
  isskip: field.yesNo('是否跳过后续审批'),

  provincesOpinion: field.longText('省区意见', { saved: false }),
  presidentOpinion: field.longText('总裁意见', { saved: false }),
  currentshr: field.person('当前审核人'),
  higherlevel2: field.text('审核人上级'),
  ratifycreditamount: field.money('事业部批准额度'),
  suggcreditamount: field.money('会计部建议额度'),
  creditmaxtime: field.text('最长赊销期限'),
  creditcalcrule: field.text('赊销计算规则'),

  bp: field.note(''),
  authcreditamount: field.money('批准额度'),
  authedtotalcredit: field.money('批准后赊销总额度'),
  authvalidstartdate: field.date('赊销有效期开始时间'),
  authvalidenddate: field.date('赊销有效期结束时间'),
  globalCreditObj: field.memo<LiveCredit>(),

  relateprintno: field.request('关联协议打印流程'),
  signinfo: field.text('电子签章', { saved: false }),
})
  .outline()
  .asks<typeof lookups>()

export type Fields = typeof form.fields
export type Page = PageOf<typeof form>
export type DivisionRow = Row<Fields, 'uf_sxxmzmxlszx'>
/** What the division approves, accounting suggests and the last node authorises. */
export type Amount = 'ratifycreditamount' | 'suggcreditamount' | 'authcreditamount'
