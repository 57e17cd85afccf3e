import { defineForm, field } from '@/flow'

/** Borrows the signed copies of delivery notes. */
export default defineForm('uf_saleinvoices', {
  flowno: field.text('流程单号'),
  titile: field.text('标题'),
  applypeople: field.person('申请人'),
  applydept: field.department('申请部门'),
  appledate: field.date('申请日期'),
  applearea: field.department('申请区域'),
  returndate: field.date('归还日期'),
  factory: field.select('工厂', '8a8acee27399fda101739d22d8266e8b'),
  reason: field.longText('申请原由'),
  attach: field.files('附件'),
  remack: field.longText('备注'),
}).workflow('8a8ad0205774411a0157846d3b923542', '销售发货单回单借用申请', {
  '8a8ad0205774411a0157846b7fd3347f': {},
  '8a8ad0205774411a0157846c4ece352f': {},
})
