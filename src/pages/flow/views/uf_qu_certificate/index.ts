import { defineForm, field } from '@/flow'

/** Asks for a quality certificate for delivered goods. */
export default defineForm('uf_qu_certificate', {})
  .outline({ customer: field.text('客户'), product: field.text('产品名称'), batch: field.text('批号') })
  .workflow('8a8acee2724ad50a01724c397b132b6a', '质量证明申请')
