import { defineForm, field } from '@/flow'

/** Asks for accessories. */
export default defineForm('uf_accessory', {})
  .outline({ material: field.text('辅料名称'), quantity: field.number('数量') })
  .workflow('8a8ad0b35ebc6a10015ec204950f2e0b', '辅料申请')
