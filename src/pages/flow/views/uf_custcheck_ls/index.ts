import { defineForm, field } from '@/flow'

/** Writes off a retail customer's fees. */
export default defineForm('uf_custcheck_ls', {})
  .outline({ custname: field.customer('客户名称'), hxamount: field.money('核销金额') })
  .workflow('8a8acee2725f1d6201726da2303b20c3', '零售客户费用核销')
