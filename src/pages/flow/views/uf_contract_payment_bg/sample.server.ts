import type { Sample } from '@gateway/sample'
import { paymentTypes } from '../shared/paymentTerms'

export const sample: Sample = {
  main: {
    contractname: '外墙涂料年度供货合同',
    oldpaymentdays: 30,
    oldsecondpaymentdays: 60,
    oldcompletiondays: 90,
    newpaymenttype: '8a8acee275aa84690175abab955c51ed',
    newpaymentdays: 40,
    newsecondpaymentdays: 80,
    newcompletiondays: 100,
    reason: '甲方要求改按工程进度付款',
  },
  choices: { oldpaymenttype: paymentTypes, newpaymenttype: paymentTypes },
}
