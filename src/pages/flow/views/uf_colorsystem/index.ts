import { defineForm, field } from '@/flow'

/** A request concerning the colour system. */
export default defineForm('uf_colorsystem', {})
  .outline({ proname: field.text('产品名称'), colorno: field.text('色号') })
  .workflow('8a8ad02057b20ad20157d56e33ec1f85', '色彩系统申请')
