import type { Sample } from '@gateway/sample'
import { codesOf, division, ningbo } from '../shared/customerAccounts.server'

export const sample: Sample = {
  main: {
    custid: ningbo.finance,
    custname: ningbo.name,
    belongdept: division,
    returnprofit: 12600,
    interest: 3480,
    deamount: 3480,
    remark: '客户书面同意以上半年返利冲减所欠利息。',
  },
  choices: { custid: codesOf('finance', ningbo) },
}
