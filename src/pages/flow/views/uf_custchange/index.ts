import { defineForm, field } from '@/flow'

/** Changes a customer's recorded information. */
export default defineForm('uf_custchange', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8ad09448964a7c0148a1e78f0a7cba', '客户信息变更')
