import { defineForm, field } from '@/flow'

/** Assesses the change from one customer to another. */
export default defineForm('uf_custchangeevaluate', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8ad09446a2db9a0146a371284305a8', '客户变更评估')
