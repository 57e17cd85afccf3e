import { defineForm, field } from '@/flow'

/** By its table's name, a reward; its purpose is not recorded. */
export default defineForm('uf_jlsq', {})
  .outline({ awardee: field.text('奖励对象'), amount: field.money('奖励金额') })
  .workflow('8a8ad0de5d8ccd36015da0e34f502d6f', '奖励申请')
