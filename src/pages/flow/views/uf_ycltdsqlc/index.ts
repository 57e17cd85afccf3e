import { defineForm, field } from '@/flow'

/** Lets one raw material stand in for another. */
export default defineForm('uf_ycltdsqlc', {})
  .outline({ oldmaterial: field.text('现用原料'), newmaterial: field.text('替代原料') })
  .workflow('8a8ad0f86396ccac01639bc9c8885e68', '原材料替代申请')
