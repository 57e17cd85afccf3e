import { defineForm, field } from '@/flow'

/** A customer's invoice. */
export default defineForm('uf_cust_invoice', {})
  .outline({ customer: field.text('客户名称'), amount: field.money('发票金额') })
  .workflow('8a8acee26bd04276016bd574436e29ac', '客户发票')
