import { defineForm, field } from '@/flow'

/** Plans deliveries to a customer beyond his credit line. */
export default defineForm('uf_overcreditplan', {})
  .outline({ custname: field.text('客户名称'), amount: field.money('超授信金额') })
  .workflow('8a8ad02057b20ad20157d5b0ebfa477f', '超授信计划')
