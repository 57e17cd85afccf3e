import { defineForm, field } from '@/flow'

/** Asks for a training. */
export default defineForm('uf_training_whole', {})
  .outline({ trainname: field.text('培训名称'), traindate: field.date('培训日期') })
  .workflow('8a8ad09456ef80050157bb8e1a833cad', '培训流程')
