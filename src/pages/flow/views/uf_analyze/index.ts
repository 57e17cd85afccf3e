import { defineForm } from '@/flow'

/** By its table's name, an analysis; its purpose is not recorded. */
export default defineForm('uf_analyze', {})
  .outline()
  .workflow('8a8ad0de670634db016715c9d82530f4', '分析申请')
  .workflow('8a8acee272b57a330172bab4b13a7319', '分析申请')
