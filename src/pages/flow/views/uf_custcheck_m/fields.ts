import { assumed, beside, decisive, defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

export const feeTypes = {
  staff: '8a8ad0b9689a12810168e519be3807e5',
  outdoor: '8a8ad0b9689a12810168e519be3807e7',
}
/** The fees that are written off against earlier requests. */
export const appliedFees = [
  '8a8ad0b9689a12810168e519be3807e6',
  feeTypes.outdoor,
  '8a8acee2728320830172838aa84e0f34',
  '8a8acee2728320830172838c10440f3e',
]
export const collection = { listed: '8a8acee27b32c5b4017b32f2462b0aa9', entered: '8a8acee27b32c5b4017b32f2462b0aaa' }

export const writeOff = defineForm('uf_custcheck_m', {
  ...assumed({ custname: field.customer('客户名称') }),
  ...decisive({ hxamount: field.money('核销金额') }),
  feetype: field.select('费用类型', beside(feeTypes.outdoor)),
  timecard: field.files('考勤表'),
  paycard: field.files('工资表'),
  reportmemo: field.longText('工作汇报'),
  uf_custcheck_market: field.table('市场费用核销明细', {
    flowno: field.text('申请单号'),
    sfa: field.text('SFA编号'),
    ...assumed({ amount: field.money('本次核销金额') }),
    usedapply: field.money('已核销金额'),
  }),
  uf_custcheck_tj: field.table('人员费用核销明细', assumed({ name: field.text('姓名'), amount: field.money('本次核销金额') })),
  invoicecollection: field.select('发票采集方式'),
  uf_fpqd: field.table('发票清单', {
    fplxdm: field.text('发票类型代码'),
    invoicedate: field.date('开票日期'),
    tax: field.money('税额'),
  }),
  uf_hxfpb: field.table('核销发票', {
    invoiceno: field.text('发票号码'),
    invoicedate: field.date('开票日期'),
    invoicexm: field.text('发票项目'),
    tax: field.money('税额'),
    sumtax: field.money('价税合计'),
  }),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof writeOff>
