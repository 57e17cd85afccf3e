import type { Sample } from '@gateway/sample'
import { chengdu, codesOf, division, lineOf, ningbo } from '../shared/customerAccounts.server'
import { uses } from '../shared/receiptLines'

const deposit = '8a8ad0a03c2477a7013c27628c6201cd'
const wronglyPaid = '8a8acee271f8e49701720142c1fe6725'
const entry = (rebatemoney: number) => ({ custname: ningbo.id, underdept: division, rebatemoney })

export const sample: Sample = {
  main: { backreasontype: 'ended', amount1: 38000, amount2: 38000, creditused: 0, reason: '经销合同到期不再续签，退还账户余额及保证金' },
  tables: { uf_receivecash1: [lineOf(ningbo, uses.goods, 18000), lineOf(ningbo, deposit, 20000)] },
  layouts: {
    '8a8acee2720432140172063df0ce67d4': {
      main: { backreasontype: wronglyPaid, reason: '客户重复打款，申请原路退回' },
      tables: { uf_receivecash1: [lineOf(chengdu, uses.otherCash, 38000)] },
    },
    // More than the rebate balance holds.
    '8a8ad0a03c7121c2013c842a6e882174': {
      tables: { uf_receivecash1: [lineOf(ningbo, uses.goods, 18000), lineOf(ningbo, uses.rebate, 20000)] },
    },
  },
  refused: { '8a8acee2720432140172063df0ce67d4': { main: { amount2: 36000 } } },
  choices: {
    backreasontype: { ended: '终止合作', [wronglyPaid]: '打款错误' },
    'uf_receivecash1.customercode': codesOf('account', ningbo, chengdu),
    'uf_receivecash1.usedtype': {
      [uses.goods]: '货款',
      [uses.otherCash]: '其他现金款',
      [deposit]: '市场保证金',
      [uses.rebate]: '返利',
      '8a8acee2720310920172034307580a32': '错付款',
      '8a8acee2720310920172034307580a33': '重复付款',
    },
  },
  others: {
    uf_customerinfo: [ningbo.masterRecord, chengdu.masterRecord],
    uf_customer_services: [ningbo.accountRecord, chengdu.accountRecord],
    uf_customer_quota: [{ custid: ningbo.code, creditused: 56000 }],
    uf_cashdetails: [entry(50000), entry(-31500.5)],
    uf_ensure_details: [entry(20000)],
    uf_rebatepay_details: [entry(12600)],
  },
}
