import { date, defineForm, files, number, person, text } from '@/flow'

export default defineForm('uf_payadvance', {
  flowno: text('单号'),
  applier: person('申请人'),
  applydate: date('申请日期'),
  suppno: text('供应商编号'),
  supplier: text('供应商'),
  rate: number('月利率(%)'),
  begindate: date('有效期起'),
  enddate: date('有效期止'),
  attach: files('附件'),
}).workflow('8a8ad0de601536aa0160207d6e98288d', '提前付款利率协议', {
  review: {},
})
