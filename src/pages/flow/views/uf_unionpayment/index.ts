import { defineForm, field } from '@/flow'

/** A payment of the staff union. */
export default defineForm('uf_unionpayment', {})
  .outline({ payee: field.text('收款方'), payamount: field.money('付款金额') })
  .workflow('8a8ad0944c6901a3014c6d6431d544ac', '工会付款')
