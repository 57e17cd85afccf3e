import { defineForm, field } from '@/flow'

/** Applies for a customer's promotion activity. */
export default defineForm('uf_zxqxkhhdsq', { tghddl: field.select('推广活动大类') })
  .outline()
  .workflow('8a8acee27c730d35017c7347080f0979', '客户活动申请')
