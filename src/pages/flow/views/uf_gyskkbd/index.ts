import { defineForm, field } from '@/flow'

/** Deducts an amount from what a supplier is owed. */
export default defineForm('uf_gyskkbd', { fklx: field.select('罚款类型') })
  .outline({ suppname: field.text('供应商名称'), amount: field.money('扣款金额') })
  .workflow('8a8acee26b98726f016bb00ece285452', '供应商扣款')
