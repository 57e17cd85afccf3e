import { defineForm, field } from '@/flow'

/** The newer form for planning a training. */
export default defineForm('uf_trainplannew', {})
  .outline({ trainname: field.text('培训名称'), traindate: field.date('培训日期') })
  .workflow('8a8acee26b553dca016b62d95e2e10f6', '新培训计划')
