import { defineForm, field } from '@/flow'

/** Asks how to go on with an order that went wrong. */
export default defineForm('uf_ddycsq', {})
  .outline({ customer: field.text('客户'), orderno: field.text('订单号'), problem: field.longText('异常说明') })
  .workflow('8a8acee26c02fe15016c40ebe1ab5b43', '订单异常申请')
