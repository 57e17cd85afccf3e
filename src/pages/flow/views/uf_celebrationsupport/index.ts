import { defineForm, field } from '@/flow'

/** Supports a customer's celebration. */
export default defineForm('uf_celebrationsupport', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('支持金额') })
  .workflow('8a8ad0a03ed48990013ed4ac132e01c6', '庆典支持申请')
