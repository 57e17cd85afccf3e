import { defineForm, field } from '@/flow'

export default defineForm('uf_payadvance', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  suppno: field.text('供应商编号'),
  supplier: field.text('供应商'),
  rate: field.number('月利率(%)'),
  begindate: field.date('有效期起'),
  enddate: field.date('有效期止'),
  attach: field.files('附件'),
}).workflow('8a8ad0de601536aa0160207d6e98288d', '提前付款利率协议', {
  review: {},
})
