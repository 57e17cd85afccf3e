import { defineForm, field } from '@/flow'

/** Approves a product's specification. */
export default defineForm('uf_prospec', {})
  .outline({ proname: field.text('产品名称'), model: field.text('型号') })
  .workflow('8a8ad09440aa1c8f0140c3ab70dd5413', '产品说明书', {
    '8a8ad09440aa1c8f0140c3a2826d501b': {},
    '8a8ad09440aa1c8f0140c3a3199c5037': {},
  })
