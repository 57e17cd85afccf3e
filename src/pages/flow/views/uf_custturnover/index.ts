import { defineForm, field } from '@/flow'

/** Hands customers over to a colleague. */
export default defineForm('uf_custturnover', {})
  .outline({ custname: field.customer('客户名称'), receiver: field.person('接收人') })
  .workflow('8a8ad0f867d9b20c0167e7df85ba0a28', '客户移交')
