import type { Sample } from '@gateway/sample'
import { byProgress, paymentTypes } from '../shared/paymentTerms'

export const sample: Sample = {
  main: {
    contractname: '外墙涂料年度供货合同',
    oldpaymentdays: 30,
    oldsecondpaymentdays: 60,
    oldcompletiondays: 90,
    newpaymenttype: byProgress,
    newpaymentdays: 40,
    newsecondpaymentdays: 80,
    newcompletiondays: 100,
    reason: '甲方要求改按工程进度付款',
  },
  choices: { oldpaymenttype: paymentTypes, newpaymenttype: paymentTypes },
}
