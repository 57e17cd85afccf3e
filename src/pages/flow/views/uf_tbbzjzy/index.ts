import { defineForm, field } from '@/flow'

/** Moves a bid bond. */
export default defineForm('uf_tbbzjzy', {})
  .outline({ project: field.text('投标项目'), amount: field.money('保证金金额') })
  .workflow('8a8acee272797f5001727a2673d41600', '投标保证金转移')
