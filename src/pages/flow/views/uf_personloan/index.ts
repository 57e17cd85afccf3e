import { defineForm, field } from '@/flow'

/** The company lends money to an employee. */
export default defineForm('uf_personloan', {})
  .outline({ amount: field.money('借款金额') })
  .workflow('8a8ad0a03a6cd194013a6dba108d09ff', '员工个人借款')
