import { defineForm, field } from '@/flow'

/** Asks for funds on behalf of a customer. */
export default defineForm('uf_custfundapply', {})
  .outline({ customer: field.text('客户名称'), amount: field.money('申请金额') })
  .workflow('8a8ad0205c15b6b8015c76065ec8500b', '客户资金申请')
