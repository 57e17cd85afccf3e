import { defineForm, field } from '@/flow'

/** Corrects a rebate. */
export default defineForm('uf_rebate_adjust', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('调整金额') })
  .workflow('8a8ad09445abdf3b0145cefed5a05e47', '返利调整')
