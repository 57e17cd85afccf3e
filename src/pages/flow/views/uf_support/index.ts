import { defineForm, field } from '@/flow'

/** Asks for support of a customer. */
export default defineForm('uf_support', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('支持金额') })
  .workflow('8a8ad0de5dd4cee0015df931d3ae18a3', '支持申请')
