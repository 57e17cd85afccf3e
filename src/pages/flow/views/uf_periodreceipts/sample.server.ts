import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'
import { division, lineOf, ningbo } from '../shared/customerAccounts.server'
import { uses } from '../shared/receiptLines'

const { yes, no } = yesNoLists.common
const earlier = [
  { requestid: 'receipt-spring', applydate: inDays(-80), isdaozhang: yes, amount: 120000 },
  { requestid: 'receipt-summer', applydate: inDays(-20), isdaozhang: yes, amount: 86400 },
  { requestid: 'receipt-awaited', applydate: inDays(-12), isdaozhang: no, amount: 30000 },
]

export const sample: Sample = {
  forLookups: ['uf_receivecash.isdaozhang'],
  main: {
    customerid: ningbo.code,
    playdepart: division,
    sectionrange1: inDays(-90),
    sectionrange2: inDays(-1),
    totalvalues: 206400,
    keptwvalues: 1032,
    reason: '按客户近三个月的到账货款计提市场费用',
  },
  layouts: { '8a8ad0944e84f759014e9009697c0cd4': { main: { totalvalues: '', keptwvalues: '' } } },
  others: {
    uf_customer_services: [ningbo.accountRecord],
    uf_receivecash: earlier.map(({ requestid, applydate, isdaozhang }) => ({ requestid, applydate, isdaozhang })),
    uf_receivecash1: earlier.map(({ requestid, amount }) => ({ requestid, ...lineOf(ningbo, uses.goods, amount) })),
  },
}
