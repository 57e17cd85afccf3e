import { defineForm, field } from '@/flow'

/** Places goods with a customer, who pays as he sells them. */
export default defineForm('uf_consignment', {})
  .outline({ customer: field.text('客户'), product: field.text('产品名称'), amount: field.money('寄售金额') })
  .workflow('8a8acee2724fd46a01725000064016fb', '寄售申请')
