import { date, defineForm, files, longText, number, person, text } from '@/flow'

export default defineForm('uf_supstatements', {
  flowno: text('单号'),
  applier: person('对账人'),
  applydate: date('对账日期'),
  supplierno: text('供应商编号'),
  supplier: text('供应商'),
  begindate: date('账期起'),
  enddate: date('账期止'),
  openingbalance: number('期初应付余额'),
  invoiceamount: number('本期开票金额'),
  paidamount: number('本期付款金额'),
  closingbalance: number('期末应付余额'),
  remark: longText('差异说明'),
  attach: files('对账单'),
}).workflow('8a8ad020582cd89d01587a7e58725737', '供应商对账单', {
  review: {},
})
