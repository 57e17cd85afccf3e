import { defineForm, field } from '@/flow'

/** A statement of account with a supplier. */
export default defineForm('uf_supstatements', {})
  .outline({ supplier: field.text('供应商'), enddate: field.date('对账截止日'), amount: field.money('对账金额') })
  .workflow('8a8ad020582cd89d01587a7e58725737', '供应商对账单')
