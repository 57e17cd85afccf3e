import { defineForm, field } from '@/flow'

/** Asks for material that helps to sell. */
export default defineForm('uf_ass_material', {})
  .outline({ material: field.text('物料名称'), quantity: field.integer('数量'), needdate: field.date('需求日期') })
  .workflow('8a8acee275f86a350175f9696cb44c53', '辅助物料申请')
