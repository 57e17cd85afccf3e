import { defineForm, field } from '@/flow'

/** Writes off the fee of a VIP customer's activity. */
export default defineForm('uf_dxhdhx', {})
  .outline({ custname: field.customer('客户名称'), hxamount: field.money('核销金额') })
  .workflow('8a8acee272987b8e017299cdbe334b71', 'VIP客户活动费用核销')
