import { defineForm, field, fixed, isNo, type PageOf, refuseAnswers } from '@/flow'

const sale = defineForm('uf_recyclebarrel', {
  amount: field.money('货物总额'),
  payamount: field.money('汇款金额'),
  isreceive: field.yesNo('是否到账', 'common'),
}).outline()

/** No amount is not the same as 0. */
const inCents = (amount: string) => (Number.isNaN(parseFloat(amount)) ? '' : fixed(amount, 2))

async function compareAmounts({ formData: { amount, payamount }, confirm }: PageOf<typeof sale>) {
  if (inCents(amount) !== inCents(payamount)) await confirm('货物总额与汇款金额不一致,确定要提交吗?', '提示', '确定')
}

/** Used barrels go to a recycler once he has paid for them. */
export default sale
  .workflow('8a8ad0944f491ae2014f4a827f2e0bba', '回收桶处理')
  .workflow('8a8ad094506969530150ac1f601875d7', '回收桶处理')
  .layouts({
    '8a8ad0944f491ae2014f4a80fc760b78': {
      submitBefore: [compareAmounts, refuseAnswers({ isreceive: isNo }, '如果是未到账,请退回到发起节点,谢谢!')],
    },
    '8a8ad0f84f4445f4014f4f40433e6583': {},
    '8a8ad0f84f4f5a97014f4f5ed00402fd': {},
    '8a8ad02050875ec30150a8608c0c2d37': {},
    '8a8ad02050875ec30150a860ec2d2d58': {},
    '8a8ad02050875ec30150a861384a2d74': {},
    '8a8ad02050875ec30150a8618a712d8c': {},
    '8a8ad094506969530150ac2a7b5b7601': {},
    '8a8acee27c535b94017c53907b310f09': {},
  })
