import { defineForm, field } from '@/flow'

/** Bars a customer from a promotion or rebate scheme. */
export default defineForm('uf_promot_forb', {
  flowno: field.text('申请单号'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  aaplydept: field.department('申请部门'),
  promotion: field.record('关联促销返利方案', '8a8ad09441c756ee0141d9ed99f118e4'),
  forbiddencust: field.record('禁用客户', '8a8ad0a03a7190d3013a7318b0ab16c6'),
  memo: field.longText('备注'),
}).workflow('8a8ad09448f76bc80149357410d01dbc', '促销返利禁用客户申请流程', {
  '8a8ad09448f76bc801493570849c1da4': {},
  '8a8ad09448f76bc80149356f33351d86': {},
})
