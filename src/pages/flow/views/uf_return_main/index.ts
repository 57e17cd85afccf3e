import { defineForm, field } from '@/flow'

/** Takes goods back from a customer. */
export default defineForm('uf_return_main', {})
  .outline({ customer: field.text('客户'), product: field.text('产品名称'), amount: field.money('退货金额') })
  .workflow('8a8ad0944029a75a01402a1f68a92237', '退货申请')
