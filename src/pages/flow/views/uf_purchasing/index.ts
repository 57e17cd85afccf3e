import { defineForm, field } from '@/flow'

/** Asks for a purchase. */
export default defineForm('uf_purchasing', {})
  .outline({ goodsname: field.text('采购物品'), suppname: field.text('供应商'), amount: field.money('采购金额') })
  .workflow('8a8acee26b271f59016b2b3649b513f6', '采购申请')
  .workflow('8a8acee272b57a330172bb3d37700c7c', '采购申请（新）')
