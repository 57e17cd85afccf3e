import { defineForm, field } from '@/flow'

/** Asks for funds. */
export default defineForm('uf_fundapply', {})
  .outline({ amount: field.money('申请金额'), usedate: field.date('用款日期') })
  .workflow('8a8ad0a03a9be419013aab97d6282558', '资金申请')
