import { defineForm, field } from '@/flow'

export default defineForm('uf_prepayment', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  supplier: field.text('供应商'),
  purchaseorder: field.record('采购订单'),
  payamount: field.money('预付金额'),
  balanceamount: field.money('未核销余额'),
  remark: field.longText('备注'),
}).workflow('8a8ad0a03c28641f013c37a3352e0978', '采购预付款', {
  '8a8ad0943fe1ba7f013fe67c4ace0522': {},
  '8a8ad09440aa1c8f0140c2e53abd4fa6': {},
  '8a8ad0944d9941f5014d9f03fa545744': {},
  '8a8ad0944d9941f5014d9f05d31b57d9': {},
  '8a8ad0a03c28641f013c37a7b0170ae6': {},
  '8a8ad0a03c28641f013c37a7eb5b0afa': {},
})
