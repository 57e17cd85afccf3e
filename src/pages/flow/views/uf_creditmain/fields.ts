import { defineForm, field, type PageOf, type Row } from '@/flow'
import type * as lookups from './lookups.server'

export const relief = defineForm('uf_creditmain', {
  applydate: field.date('申请日期'),
  distrcode: field.record('经销商编码'),
  distrname: field.record('经销商名称'),
  distrdept: field.department('归属事业部'),
  subinterest: field.money('减免利息'),
  interestamount: field.money('申请后新增利息'),
  isvalid: field.text('超出可减免利息'),
  /** For how many orders the rows were made. */
  globalvar: field.memo<number>(),
  makeDetails: field.button('生成订单明细'),
  uf_creditdetail: field.table('订单明细', {
    flowno: field.text('订单号'),
    currentinterest: field.money('当前利息'),
    changeinterest: field.money('调整利息'),
    mxstarttime: field.date('免息开始日'),
    mxendtime: field.date('免息结束日'),
  }),
})
  .outline()
  .asks<typeof lookups>()

export type Page = PageOf<typeof relief>
export type Detail = Row<typeof relief.fields, 'uf_creditdetail'>
