import { defineForm, field } from '@/flow'

/** Applies for a selling price. */
export default defineForm('uf_priceapply', {})
  .outline({ custname: field.customer('客户名称'), product: field.text('产品名称'), price: field.money('申请单价') })
  .workflow('8a8acee26b553dca016b6401e0e520a2', '销售价格申请')
