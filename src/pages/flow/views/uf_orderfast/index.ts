import { defineForm, field } from '@/flow'

/** A fast order, in a workflow and a table of its own. */
export default defineForm('uf_orderfast', {})
  .outline({
    customer: field.text('客户'),
    orderno: field.text('订单号'),
    product: field.text('产品名称'),
    quantity: field.number('数量'),
    deliverydate: field.date('要求发货日期'),
  })
  .workflow('8a8ad094506969530150b14e4f870426', '快速订单')
