import { assumed, decisive, defineForm, field, keysOf, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const links = (label: string) => field.richText(label, { saved: false })

/** The pictures that were taken with the SFA system, as links. */
export const photoLinks = {
  hyattach2_fj: links('SFA会议/用餐照片'),
  checkattch2_fj: links('SFA签到照片'),
  invoiceattach2_fj: links('SFA发票照片'),
  hyzjattch2_fj: links('SFA会议总结照片'),
  groupattch2_fj: links('SFA会议大合照'),
  hyxcbzzp_fj: links('SFA会议现场布置照片'),
  sfaysxgt1_fj: links('SFA广告效果图一'),
  sfaysxgt2_fj: links('SFA广告效果图二'),
  sfakyqdhd1_fj: links('SFA开业庆典活动一'),
  sfakyqdhd2_fj: links('SFA开业庆典活动二'),
  // These two are numbered crosswise.
  sfajd1_fj: links('SFA核销效果图二'),
  sfajd2_fj: links('SFA核销效果图一'),
}

const meetingEvidence = {
  hyattach: field.files('会议/用餐照片'),
  hyattach2: field.text('SFA会议/用餐照片'),
  checkattch: field.files('签到照片'),
  checkattch2: field.text('SFA签到照片'),
  invoiceattach: field.files('发票照片'),
  invoiceattach2: field.text('SFA发票照片'),
  hyzjattch: field.files('会议总结'),
  hyzjattch2: field.text('SFA会议总结照片'),
  groupattch: field.files('会议大合照'),
  groupattch2: field.text('SFA会议大合照'),
}

const scores = {
  zpscore1: field.number('第一项自评分'),
  scjlscore1: field.number('第一项市场经理评分'),
  tgzscore1: field.number('第一项推广组评分'),
  cwscore1: field.number('第一项财务评分'),
  zpscore2: field.number('第二项自评分'),
  scjlscore2: field.number('第二项市场经理评分'),
  tgzscore2: field.number('第二项推广组评分'),
  cwscore2: field.number('第二项财务评分'),
  zpscore3: field.number('第三项自评分'),
  scjlscore3: field.number('第三项市场经理评分'),
  tgzscore3: field.number('第三项推广组评分'),
  cwscore3: field.number('第三项财务评分'),
}

const product = {
  productno: field.text('产品编号'),
  productname: field.text('产品名称'),
  bigcate: field.text('产品大类'),
  productlevel: field.text('产品档次'),
  productsize: field.text('产品规格'),
  money: field.money('预估金额'),
  amount: field.number('预估数量'),
  policy: field.text('促销政策'),
}
const forecast = { ...product, ...assumed({ uf_forcastdetail: field.table('产品预估明细', assumed(product)) }) }

export const keys = {
  photoLinks: keysOf(photoLinks),
  meetingEvidence: keysOf(meetingEvidence),
  scores: keysOf(scores),
  forecast: keysOf(forecast),
}

export const writeOff = defineForm('uf_activitypay1', {
  ...assumed({ custname: field.customer('客户名称') }),
  ...decisive({ hxamount: field.money('核销金额') }),
  applydate: field.date('申请日期'),
  activitytype: field.select('活动类型'),
  meetingtype: field.select('会议类型'),
  meetingxz: field.select('会议性质'),
  meetingnum: field.integer('参会人数'),
  isnewhumres: field.select('是否新员工'),
  sqspdflow: field.request('申请审批单'),
  isnew: field.text('是否新建店'),
  relatedflow: field.record('建店申请'),
  hxjl: field.request('核销记录'),
  ...meetingEvidence,
  hyxcbzzp: field.text('SFA会议现场布置照片'),
  ...photoLinks,
  uf_activitypay_ext: field.table('SFA照片', {
    sfaysxgt1: field.text('广告效果图一'),
    sfaysxgt2: field.text('广告效果图二'),
    sfakyqdhd1: field.text('开业庆典活动一'),
    sfakyqdhd2: field.text('开业庆典活动二'),
    sfajd1: field.text('核销效果图二'),
    sfajd2: field.text('核销效果图一'),
  }),
  uf_hxfpb: field.table('核销发票', {
    oaflowno: field.text('OA单号'),
    invoicecode: field.text('发票代码'),
    invoiceno: field.text('发票号码'),
    invoicedate: field.date('开票日期'),
    notaxje: field.money('不含税金额'),
    taxfate: field.text('税率'),
    tax: field.money('税额'),
    sumtax: field.money('价税合计'),
    invoicexm: field.text('发票项目'),
  }),
  ...scores,
  ...forecast,
  signstatus: field.select('签收状态'),
  signer: field.person('签收人'),
  signtime: field.dateTime('签收时间'),
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof writeOff>
