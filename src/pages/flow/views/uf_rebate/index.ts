import { defineForm, field } from '@/flow'

/** Grants a customer his rebate. */
export default defineForm('uf_rebate', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('返利金额') })
  .workflow('8a8ad094430d5161014322320e8e72ce', '客户返利')
