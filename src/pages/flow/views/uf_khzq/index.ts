import { defineForm, field } from '@/flow'

/** Sets the time in which a customer has to pay. */
export default defineForm('uf_khzq', {})
  .outline({ custname: field.text('客户名称'), days: field.integer('账期天数') })
  .workflow('8a8ad0de6628dc2c0166a3e608d67333', '客户账期申请')
