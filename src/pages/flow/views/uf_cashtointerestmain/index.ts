import { defineForm, field } from '@/flow'

/** Pays a customer's interest out of his cash balance. */
export default defineForm('uf_cashtointerestmain', {})
  .outline({ custname: field.text('客户名称'), amount: field.money('转利息金额') })
  .workflow('8a8ad094528c6a5e015306a93c5a140a', '现金转利息申请')
