import { defineForm, field } from '@/flow'

/** Writes off the fees of a service brand. */
export default defineForm('uf_vrkdfee_hx', {})
  .outline({ custname: field.customer('客户名称'), hxamount: field.money('核销金额') })
  .workflow('8a8acee27f53b720017fe41030725abc', '服务品牌费用核销')
