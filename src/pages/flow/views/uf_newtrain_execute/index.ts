import { defineForm, field } from '@/flow'

/** Reports a training that was held. */
export default defineForm('uf_newtrain_execute', {})
  .outline({ trainname: field.text('培训名称'), traindate: field.date('培训日期') })
  .workflow('8a8acee26b98726f016ba274f7771f58', '新培训执行')
