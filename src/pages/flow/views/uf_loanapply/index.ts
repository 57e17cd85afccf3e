import { defineForm, field } from '@/flow'

/** An employee asks to borrow company money. */
export default defineForm('uf_loanapply', {})
  .outline({ borrowmoney: field.money('借款金额'), limitdate: field.date('还款期限') })
  .workflow('8a8ad0995fbdfad3015fdcadebfd40ae', '借款申请')
