import { defineForm, field } from '@/flow'

/** Applies for a price, in one of three workflows. */
export default defineForm('uf_price_apply', {})
  .outline({ custname: field.customer('客户名称'), product: field.text('产品名称'), price: field.money('申请单价') })
  .workflow('8a8ad0a03c0a74da013c0e7f16a20afd', '价格申请')
  .workflow('8a8ad0a03c1407e8013c14b9e8af08a0', '价格申请')
  .workflow('8a8ad0455271d5ce0152910137460ce7', '价格申请')
  .layouts({
    '8a8ad0a03c0a74da013c0e890c900c27': {},
    '8a8ad0a03c0a74da013c0e8a287f0c53': {},
    '8a8ad0a03c1407e8013c14c96eae0991': {},
    '8a8ad0a03c1407e8013c14ca8d2e09b2': {},
    '8a8ad0455271d5ce0152911556660df6': {},
    '8a8ad0455271d5ce01529116d0090e1f': {},
  })
