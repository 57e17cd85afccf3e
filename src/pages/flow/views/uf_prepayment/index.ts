import { assumed, defineForm, field, fixed, num, showWhen } from '@/flow'

/** A prepayment against a purchase order. */
export default defineForm('uf_prepayment', {
  flowno: field.text('单号'),
  purchaseorder: field.record('采购订单'),
  balanceamount: field.money('未核销余额'),
  ...assumed({ actualamount: field.money('实际付款金额') }),
})
  .outline({ supplier: field.text('供应商'), payamount: field.money('本次支付金额') })
  .workflow('8a8ad0a03c28641f013c37a3352e0978', '采购预付款', {
    // The balance alone must not pass for the amount to pay.
    '*': { doAfterGetData: showWhen('payamount', Boolean, 'balanceamount') },
    '8a8ad0943fe1ba7f013fe67c4ace0522': {},
    '8a8ad09440aa1c8f0140c2e53abd4fa6': {},
    '8a8ad0944d9941f5014d9f03fa545744': {},
    '8a8ad0944d9941f5014d9f05d31b57d9': {},
    '8a8ad0a03c28641f013c37a7b0170ae6': {},
    '8a8ad0a03c28641f013c37a7eb5b0afa': {},
    'actual-amount': {
      task: '填写实际付款金额',
      edit: ['actualamount'],
      submitBefore: ({ formData, refuseIf }) => {
        const [actual, payable] = [fixed(formData.actualamount, 2), fixed(formData.payamount, 2)]
        refuseIf(num(actual) > num(payable), `实际付款金额${actual}不能超过本次支付金额${payable}`)
      },
    },
  })
