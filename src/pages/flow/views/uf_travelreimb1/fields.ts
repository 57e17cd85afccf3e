import { assumed, defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

/** The amounts of a day that every node adds up. */
export const costs = {
  plantamt: field.money('机票'),
  trainfee: field.money('火车票'),
  busfee: field.money('汽车票'),
  feeqjjt: field.money('区间交通费'),
  feebusin: field.money('平台用车费'),
  feesnjt: field.money('市内交通费'),
  carfee: field.money('私车费用'),
  rentfee: field.money('租车费'),
  feezs: field.money('住宿费'),
  feehs: field.money('伙食补贴'),
  feedh: field.money('电话费'),
  overamount: field.money('财务核减金额'),
}

export const claim = defineForm('uf_travelreimb1', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  stafftype: field.select('人员类型'),
  baoxiaozhiji: field.select('报销职级'),
  carnumber: field.text('车牌号'),
  cldj: field.text('车辆登记', { saved: false }),
  carinsurance: field.request('私车投保', { saved: false }),
  zsday: field.integer('住宿天数'),
  cqday: field.integer('伙食补贴天数'),
  platformamount: field.money('商旅平台垫付'),
  pthjamount: field.money('市内交通费核减金额'),
  clfhjje: field.money('差旅费核减金额'),
  zsfsehj: field.money('住宿费税额核减'),
  platform_div: field.richText('支付汇总', { saved: false }),
  platform_div2: field.richText('计算说明', { saved: false }),
  uf_feereimb2: field.table('每日费用明细', {
    ...assumed({ feedate: field.date('日期') }),
    attendinfo: field.text('考勤信息'),
    attenditem: field.text('考勤地点', { saved: false }),
    platformdetail: field.text('商旅平台明细'),
    ...costs,
    fpzsf: field.money('发票住宿费'),
    markcard: field.money('其他费用'),
  }),
  uf_bxfpqd: field.table('报销发票清单', { seat: field.text('座位等级'), ...assumed({ amount: field.money('票面金额') }) }),
  uf_travelcost: field.table('费用分摊', { department: field.department('分摊部门'), ...assumed({ amount: field.money('分摊金额') }) }),
  reviewer: field.person('审核人'),
  checkmanlv: field.text('审核人级别'),
  checkmanlvh: field.text('审核人上级'),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof claim>

/** What the attendance of a day reads when nobody clocked in. */
export const absent = '无考勤'

/** No look-up of this form holds up the rules after it, or the submission. */
export const ifAnswered = <X>(answer: Promise<X>) => onAnyFailure(answer, undefined)
