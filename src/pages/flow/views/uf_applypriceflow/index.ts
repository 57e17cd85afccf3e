import { defineForm, field } from '@/flow'

/** Passes an application for a price through its approvers. */
export default defineForm('uf_applypriceflow', {})
  .outline({ custname: field.customer('客户名称'), product: field.text('产品名称'), price: field.money('申请单价') })
  .workflow('8a8ad0944983741701499847ff5c3abb', '价格申请流程')
