import type { Sample } from '@gateway/sample'
import { paymentTypes } from '../shared/paymentTerms'

export const sample: Sample = {
  main: {
    contractname: '外墙涂料年度供货合同',
    paymentdays: 30,
    secondpaymentdays: 60,
    completiondays: 90,
    reason: '按合同约定登记付款条件',
  },
  choices: { paymenttype: paymentTypes },
}
