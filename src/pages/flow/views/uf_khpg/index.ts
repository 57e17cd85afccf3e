import { defineForm, field } from '@/flow'

/** Assesses a customer. */
export default defineForm('uf_khpg', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8acee26e27be9f016e3569b90f1778', '客户评估')
  .workflow('8a8acee272ff12330172ff7a634010f9', '客户评估申请')
