import { defineForm, field } from '@/flow'

/** Declares invoices. The vouchers booked for them show on the computer only. */
export default defineForm('uf_invoice_dec', {})
  .outline({ supplier: field.text('供应商'), invoiceno: field.text('发票号码'), amount: field.money('发票金额') })
  .workflow('8a8ad0f8698057d9016998cc997121a3', '发票申报')
  .workflow('8a8acee272bd477b0172c104bd4a6607', '发票申报')
  .workflow('8a8acee27434052401743598a9b56e27', '发票申报')
  .layouts({
    '8a8acee26dfd741d016e05ca2e33182e': {},
    '8a8acee26dfd741d016e05cb4ce91939': {},
    '8a8acee272b57a330172bbc14c5d1efa': {},
    '8a8acee272b57a330172bbc1b33a1f67': {},
    '8a8acee274340524017435af60a1705e': {},
    '8a8acee274340524017435be394a72d0': {},
    '8a8acee274340524017435be8409733d': {},
  })
