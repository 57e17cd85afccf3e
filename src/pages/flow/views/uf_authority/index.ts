import { defineForm, field } from '@/flow'

/** Adjusts who may approve what. */
export default defineForm('uf_authority', {
  title: field.text('标题'),
  flowno: field.text('申请单号'),
  reqdate: field.date('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  dept2: field.department('二级部门'),
  zzqp: field.select('是否纸质签批', '8a8ad0de678c1f9b016796b77e5f44fc'),
  signer: field.people('会签人'),
  relateoa: field.select('是否OA流程', '8a8ad045672541b00167278bce711fe0'),
  oaname: field.text('OA流程名称'),
  content: field.richText('调整内容'),
  attach: field.files('附件'),
}).workflow('8a8ad0de67253bec01672b91b0804515', '授权体系调整流程', {
  '8a8ad0de67253bec01672b8f90c144c8': {},
  '8a8ad0de67253bec01672b8ffbf144d3': {},
})
