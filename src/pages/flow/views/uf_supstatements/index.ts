import { defineForm, field } from '@/flow'

export default defineForm('uf_supstatements', {
  flowno: field.text('单号'),
  applier: field.person('对账人'),
  applydate: field.date('对账日期'),
  supplierno: field.text('供应商编号'),
  supplier: field.text('供应商'),
  begindate: field.date('账期起'),
  enddate: field.date('账期止'),
  openingbalance: field.money('期初应付余额'),
  invoiceamount: field.money('本期开票金额'),
  paidamount: field.money('本期付款金额'),
  closingbalance: field.money('期末应付余额'),
  remark: field.longText('差异说明'),
  attach: field.files('对账单'),
}).workflow('8a8ad020582cd89d01587a7e58725737', '供应商对账单', {
  review: {},
})
