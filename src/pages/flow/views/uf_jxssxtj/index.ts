import { defineForm, field } from '@/flow'

/** Adjusts a dealer's credit. */
export default defineForm('uf_jxssxtj', {})
  .outline({ distrname: field.text('经销商名称'), amount: field.money('调整额度') })
  .workflow('8a8ad0de69fb3c63016a09e317dc103e', '经销商授信调整')
