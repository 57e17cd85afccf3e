import { defineForm, field } from '@/flow'

/** Books the differences that a stock count found. */
export default defineForm('uf_chpdcytzsq', {})
  .outline({ warehouse: field.text('仓库'), amount: field.money('调整金额') })
  .workflow('8a8acee272b57a330172b6d28fc82c2a', '存货盘点差异调整申请')
