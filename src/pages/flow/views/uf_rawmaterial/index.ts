import { defineForm, field } from '@/flow'

/** A request about a raw material. */
export default defineForm('uf_rawmaterial', {})
  .outline({ material: field.text('原料名称'), suppname: field.text('供应商名称') })
  .workflow('8a8ad0944862cd3d01488686b50c701c', '原材料申请')
