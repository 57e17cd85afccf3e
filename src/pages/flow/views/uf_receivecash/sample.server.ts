import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow/fields'
import { chengdu, codesOf, division, lineOf, ningbo } from '../shared/customerAccounts.server'
import { billOfExchange, uses } from '../shared/receiptLines'

const offset = '8a8acee27edc3252017edc705aca01f4'
const { yes, no } = yesNoLists.common
const entry = (subject: string) => [{ summary: '收锦绣建材货款', subject, amount: 68000 }]
const earlier = [
  { requestid: 'receipt-spring', applydate: inDays(-80), isdaozhang: yes, amount: 120000 },
  { requestid: 'receipt-summer', applydate: inDays(-20), isdaozhang: yes, amount: 86400 },
  { requestid: 'receipt-awaited', applydate: inDays(-12), isdaozhang: no, amount: 30000 },
]
const period = { reason: '按客户近三个月的到账货款计提市场费用' }

export const sample: Sample = {
  main: {
    paytype: billOfExchange,
    relateflow: '',
    currentnode: '8a8ad0287f43b942017f487c33c65cdc',
    accoffsetamount: 68000,
    customerid: ningbo.code,
    playdepart: division,
    sectionrange1: inDays(-90),
    sectionrange2: inDays(-1),
    totalvalues: 206400,
    keptwvalues: 1032,
    reason: '客户支付内墙乳胶漆货款，请确认到账',
  },
  tables: {
    uf_receivecash1: [lineOf(chengdu, uses.goods, 68000)],
    uf_bankdraft: [{ hpno: 'HP202600417', amount: 68000, expiredate: inDays(120) }],
    uf_receive_toucher2: entry('应收票据'),
    uf_receive_toucher3: entry('应收账款'),
    uf_receive_toucher4: entry('银行承兑汇票'),
    uf_receive_voucher1: entry('应付账款'),
  },
  layouts: {
    '8a8acee27682ec3301768308117106a0': { main: { paytype: offset, reason: '以应付的施工款抵减客户货款' } },
    '8a8ad0a03c621743013c6247bdff194a': { main: { relateflow: 'registration-new' } },
    '8a8ad0944e84f759014e856756a7016d': { main: period },
    '8a8ad0944e84f759014e8567c5ad0185': { main: period },
    '8a8ad0944e84f759014e9009697c0cd4': { main: { ...period, totalvalues: '', keptwvalues: '' } },
    '8a8ad0944ea97c50014ea984a7ed001b': { main: period },
    '8a8ad0944ef27744014ef64d1a770cc1': { main: period },
  },
  refused: { '8a8ad0a03c621743013c6247bdff194a': { main: { relateflow: 'registration-receipt-summer' } } },
  choices: {
    paytype: {
      transfer: '银行转账',
      [billOfExchange]: '汇票',
      [offset]: '往来抵账',
      '8a8acee27edc3252017edc705acb01f5': '资产抵账',
      '8a8ad0f85dfe31f2015e037a62e54ea4': '第三方支付',
    },
    relateflow: { 'registration-new': '收款登记 SK202600231', 'registration-receipt-summer': '收款登记 SK202600187' },
    accoffsetcust: { [chengdu.id]: chengdu.name },
    'uf_receivecash1.customercode': codesOf('account', ningbo, chengdu),
    'uf_receivecash1.usedtype': { [uses.goods]: '货款' },
  },
  others: {
    uf_customer_services: [ningbo.accountRecord, chengdu.accountRecord],
    uf_receivecash: earlier.map(({ requestid, applydate, isdaozhang }) => ({
      requestid,
      applydate,
      isdaozhang,
      relateflow: `registration-${requestid}`,
    })),
    uf_receivecash1: earlier.map(({ requestid, amount }) => ({ requestid, ...lineOf(ningbo, uses.goods, amount) })),
  },
}
