import { defineForm, field } from '@/flow'

/** Applies for a price of a special kind. */
export default defineForm('uf_ytb_price', {})
  .outline({ custname: field.customer('客户名称'), product: field.text('产品名称'), price: field.money('申请单价') })
  .workflow('8a8ace556aeee90f016aef2eee59024d', '专项价格申请')
