import { defineForm, field } from '@/flow'

/** The costs of a month. */
export default defineForm('uf_monthcoast_main', {})
  .outline({ month: field.text('费用月份'), amount: field.money('费用合计') })
  .workflow('8a8ad0944a8eb3b4014a9a62ddc1651f', '月度费用')
