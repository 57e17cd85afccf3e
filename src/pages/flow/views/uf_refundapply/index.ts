import { defineForm, field } from '@/flow'

/** Refunds a buyer of the online shops. */
export default defineForm('uf_refundapply', {
  flowno: field.text('流程单号'),
  applier: field.person('申请人'),
  custname: field.text('买家昵称'),
  fromweb: field.select('来源店铺', '8a8ad0944f1b7b0b014f1f8444b357e1'),
  orderno: field.text('退款订单单号'),
  product: field.text('退货产品'),
  refundno: field.text('退货号'),
  refundmoney: field.money('退款金额'),
  cardholder: field.text('持卡人'),
  bankno: field.text('银行卡号'),
  bank: field.text('银行名称'),
  bankbranch: field.text('支行'),
  refundreason: field.text('退款原因'),
  attach: field.files('附件'),
}).workflow('8a8ad0944f1b7b0b014f1fb179655879', '电商退款申请审批单', {
  '8a8ad0944f1b7b0b014f1fa2bffc581a': {},
  '8a8ad0944f1b7b0b014f1fa32dba5828': {},
})
