import { defineForm, field } from '@/flow'

/** Cancels a borrowing. */
export default defineForm('uf_cancelborrow', {})
  .outline({ borrowno: field.text('借款单号'), borrowmoney: field.money('借款金额') })
  .workflow('8a8ad0944b4d610d014b4e181c2d013d', '借款撤销')
