import { defineForm, field, fixed, num } from '@/flow'

export default defineForm('uf_unionpayment', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  applydate: field.date('申请日期'),
  reason: field.longText('付款事由'),
  payee: field.text('收款方'),
  payamount: field.money('本次支付金额'),
  actualamount: field.money('实际付款金额'),
  attach: field.files('附件'),
}).workflow('8a8ad0944c6901a3014c6d6431d544ac', '工会付款', {
  review: { hide: ['actualamount'] },
  payment: {
    edit: ['actualamount!'],
    submitBefore: ({ formData, refuseIf }) => {
      const [actual, payable] = [fixed(formData.actualamount, 2), fixed(formData.payamount, 2)]
      refuseIf(num(actual) > num(payable), `实际付款金额${actual}不能超过本次支付金额${payable}`)
    },
  },
})
