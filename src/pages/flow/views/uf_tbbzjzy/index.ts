import { defineForm, field } from '@/flow'

export default defineForm('uf_tbbzjzy', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  applydate: field.date('申请日期'),
  project: field.text('原投标项目'),
  newproject: field.text('转入项目'),
  tenderer: field.text('招标单位'),
  amount: field.money('保证金金额'),
  reason: field.longText('转移原因'),
  attach: field.files('附件'),
}).workflow('8a8acee272797f5001727a2673d41600', '投标保证金转移', {
  review: {},
})
