import { defineForm, field } from '@/flow'

/** Asks for a sales invoice to a customer. */
export default defineForm('uf_khxsfpsq', {})
  .outline({ customer: field.text('客户名称'), amount: field.money('开票金额') })
  .workflow('ff8080816bd614bc016bda019c3f0600', '客户销售发票申请')
