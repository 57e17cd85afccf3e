import { defineForm, field } from '@/flow'

/** A customer of the company's financing business. */
export default defineForm('uf_finbus_cust', {})
  .outline({ custname: field.text('客户名称') })
  .workflow('8a8acee272701a3701727265842310ce', '金融业务客户申请')
