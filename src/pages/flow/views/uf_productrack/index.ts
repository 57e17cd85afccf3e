import { defineForm, field } from '@/flow'

/** Follows a new product in use. */
export default defineForm('uf_productrack', {})
  .outline({ proname: field.text('产品名称'), content: field.longText('跟踪情况') })
  .workflow('8a8ad094461da720014642149271060f', '产品跟踪')
