import { defineForm, field } from '@/flow'

/** Customers in arrears pass from their former regional manager to a new one. */
export default defineForm('uf_cust_arrears', {})
  .outline({
    custname: field.customer('客户名称'),
    arrears: field.money('欠款金额'),
    oldmanager: field.person('原区域经理'),
    newmanager: field.person('新区域经理'),
  })
  .workflow('8a8acee27cbb16ad017cbb3e76dc0dba', '欠款客户交接流程')
