import { defineForm, field } from '@/flow'

/** A request about a customer's interest. */
export default defineForm('uf_interest', {})
  .outline({ custname: field.text('客户名称'), interest: field.money('利息金额') })
  .workflow('8a8acee270f157c60170f2548aaa1796', '客户利息申请')
