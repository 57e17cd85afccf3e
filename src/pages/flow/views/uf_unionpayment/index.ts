import { date, defineForm, department, files, fixed, longText, num, number, person, text } from '@/flow'

export default defineForm('uf_unionpayment', {
  flowno: text('单号'),
  applier: person('申请人'),
  applydept: department('申请部门'),
  applydate: date('申请日期'),
  reason: longText('付款事由'),
  payee: text('收款方'),
  payamount: number('本次支付金额'),
  actualamount: number('实际付款金额'),
  attach: files('附件'),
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
