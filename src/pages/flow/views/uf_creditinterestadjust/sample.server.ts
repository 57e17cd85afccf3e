import type { Sample } from '@gateway/sample'
import { codesOf, division, ningbo } from '../shared/customerAccounts.server'

const filledOnOpening = { main: { flye: '' } }

export const sample: Sample = {
  main: {
    isused: 0,
    distrcode: ningbo.finance,
    distrname: ningbo.id,
    distrdept: division,
    subinterest: 1850,
    flye: 12600,
    applyreason: '因我司发货延迟导致客户逾期，申请减免相应利息。',
  },
  layouts: { '8a8ad0de65a6e4be0165eac5f1476ea8': filledOnOpening, '8a8ad09447aec4a6014820ed97422199': filledOnOpening },
  choices: { distrcode: codesOf('finance', ningbo), distrname: { [ningbo.id]: ningbo.name } },
  others: { uf_customer_finance: [{ ...ningbo.financeRecord, returnprofit: 12600 }] },
}
