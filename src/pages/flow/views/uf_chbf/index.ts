import { defineForm, field } from '@/flow'

/** Scraps stock, and charges its value to the departments that answer for it. */
export default defineForm('uf_chbf', {
  flowno: field.text('流程单号'),
  title: field.text('标题'),
  applydate: field.text('申请日期'),
  applicant: field.person('申请人'),
  department: field.department('申请部门'),
  assetype: field.checks('资产类型', '8a8acee27c53a353017c53b700a10249'),
  price: field.money('资产总价值（元）'),
  factory: field.checks('资产存放工厂', '8a8acee27c4e8de9017c5352f58a321b'),
  others: field.text('其他工厂'),
  countersigner: field.people('会签人'),
  reasoncon: field.richText('申请事由'),
  appendix: field.files('附件'),
  uf_chbfzb: field.table('存货报废流程-子表', { section: field.department('责任部门'), price: field.money('责任金额') }),
}).workflow('8a8acee27c4e8de9017c535adc5e3542', '存货报废流程', {
  '8a8acee27c535b94017c5371a6ea0617': {},
  '8a8acee27c4e8de9017c534867a02e2a': {},
})
