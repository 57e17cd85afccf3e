import { defineForm, field } from '@/flow'

/** Ends a promotion or rebate scheme. */
export default defineForm('uf_qxpromotion', {
  title: field.text('标题'),
  flowno: field.text('申请编号'),
  applyname: field.person('申请人'),
  applydept: field.department('所属部门'),
  applydate: field.date('申请日期'),
  contactno: field.record('关联促销返利', '8a8ad09441c756ee0141d9ed99f118e4'),
  described: field.richText('失效说明'),
}).workflow('8a8ad09441c756ee0141da1178be1eb5', '新促销失效流程', {
  '8a8ad09441c756ee0141d9f0d8c11976': {},
  '8a8ad09441c756ee0141d9c96c4918a5': {},
})
