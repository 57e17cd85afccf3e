import { defineForm, field } from '@/flow'

/** Asks to buy materials. */
export default defineForm('uf_stock_materials', {})
  .outline({ material: field.text('物料名称'), quantity: field.number('采购数量'), amount: field.money('预计金额') })
  .workflow('8a8acee27ef73b21017efc84baed5445', '物料采购申请')
