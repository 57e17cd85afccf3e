import { defineForm, field } from '@/flow'

/** Plans a training. */
export default defineForm('uf_train_plan', {})
  .outline({ trainname: field.text('培训名称'), traindate: field.date('培训日期') })
  .workflow('8a8ad09d3b285b0e013b2c9358103b6c', '培训计划')
