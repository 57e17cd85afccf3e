import { defineForm, field } from '@/flow'

/** Asks that an order be made and shipped ahead of the others. */
export default defineForm('uf_order_fast', {})
  .outline({
    customer: field.text('客户'),
    orderno: field.text('订单号'),
    product: field.text('产品名称'),
    quantity: field.number('数量'),
    deliverydate: field.date('要求发货日期'),
  })
  .workflow('8a8acee26f1c00c2016f1d47559e2fbd', '快速订单申请')
