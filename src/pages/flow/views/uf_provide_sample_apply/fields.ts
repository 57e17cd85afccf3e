import { defineForm, field, type Layout, type PageOf } from '@/flow'

export const sampleTree = '8a8acee26b271f59016b279ef9f604b9'
export const serviceTypes = {
  onSite: ['8a8acee272a3736a0172a758d605371a', '8a8acee272a3736a0172a758d605371b'],
  complaint: '8a8ad094473d732b0147626e52cc235a',
} as const

export const request = defineForm('uf_provide_sample_apply', {
  servicetype: field.select('服务类型'),
  gqhuiyi: field.text('工前会议'),
  jsfuwu: field.text('技术服务'),
  jsjiaodi: field.text('技术交底'),
  sgpeixun: field.text('施工培训'),
  tsbb: field.text('投诉报备'),
  yblx: field.select('样板类型', sampleTree),
  smlx: field.select('饰面类型', sampleTree),
  smid: field.select('饰面编号', sampleTree),
  bwcjg: field.select('保温层结构', sampleTree),
  ybgg: field.select('样板规格', sampleTree),
  bwcrz: field.select('保温层容重', sampleTree),
  servicedetail: field.select('服务说明'),
  supportobject: field.text('支持对象'),
  supportpersonnum: field.integer('支持人数'),
  guestproduct: field.text('客诉产品'),
  factory: field.select('生产工厂'),
  fkjg: field.longText('反馈结果'),
  ksclyj: field.longText('客诉处理意见'),
  ywzyx: field.number('业务专业性', { hint: '满分50' }),
  fujsx: field.number('服务及时性', { hint: '满分25' }),
  gtnl: field.number('沟通能力', { hint: '满分25' }),
}).outline()
export type Page = PageOf<typeof request>
export type Node = Layout<typeof request.fields>
