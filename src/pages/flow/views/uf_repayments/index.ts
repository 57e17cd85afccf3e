import { defineForm, field } from '@/flow'

/** An employee pays back what he borrowed. */
export default defineForm('uf_repayments', {})
  .outline({ repayamount: field.money('还款金额'), repaydate: field.date('还款日期') })
  .workflow('8a8ad0de5fbdff78015fdd935a985007', '还款申请')
