import { date, defineForm, department, files, longText, number, person, text } from '@/flow'

export default defineForm('uf_tbbzjzy', {
  flowno: text('单号'),
  applier: person('申请人'),
  applydept: department('申请部门'),
  applydate: date('申请日期'),
  project: text('原投标项目'),
  newproject: text('转入项目'),
  tenderer: text('招标单位'),
  amount: number('保证金金额'),
  reason: longText('转移原因'),
  attach: files('附件'),
}).workflow('8a8acee272797f5001727a2673d41600', '投标保证金转移', {
  review: {},
})
