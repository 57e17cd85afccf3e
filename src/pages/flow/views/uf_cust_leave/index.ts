import { defineForm, field } from '@/flow'

/** Records that a customer leaves. */
export default defineForm('uf_cust_leave', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8ad0f8643bfd57016445d89427165f', '客户退出申请')
