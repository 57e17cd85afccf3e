import { defineForm, field } from '@/flow'

/** Switches production from one raw material to another. */
export default defineForm('uf_yclqhsq', {})
  .outline({ oldmaterial: field.text('现用原料'), newmaterial: field.text('切换后原料') })
  .workflow('8a8ad0de657db694016585a7244d043f', '原材料切换申请')
