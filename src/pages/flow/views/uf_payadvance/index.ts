import { defineForm, field } from '@/flow'

/** The monthly rate at which a supplier may be paid early, agreed for a period. */
export default defineForm('uf_payadvance', {
  suppno: field.text('供应商编号'),
  rate: field.number('月利率(%)'),
  begindate: field.date('有效期起'),
  enddate: field.date('有效期止'),
})
  .outline()
  .workflow('8a8ad0de601536aa0160207d6e98288d', '提前付款利率协议')
