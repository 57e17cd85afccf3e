import { defineForm, field } from '@/flow'

/** Applies for a rebate. */
export default defineForm('uf_returnprofit_main', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('返利金额') })
  .workflow('8a8ad09440ce211e0140d4b289170ba1', '返利申请')
