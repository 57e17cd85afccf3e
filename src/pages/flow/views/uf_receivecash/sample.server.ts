import { inDays, type Sample } from '@gateway/sample'
import { chengdu, codesOf, lineOf, ningbo } from '../shared/customerAccounts.server'
import { billOfExchange, uses } from '../shared/receiptLines'

const offset = '8a8acee27edc3252017edc705aca01f4'
const entry = (subject: string) => [{ summary: '收锦绣建材货款', subject, amount: 68000 }]

export const sample: Sample = {
  forLookups: ['currentnode'],
  main: {
    paytype: billOfExchange,
    relateflow: '',
    currentnode: '8a8ad0287f43b942017f487c33c65cdc',
    accoffsetamount: 68000,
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
    uf_receivecash: [{ requestid: 'receipt-summer', relateflow: 'registration-receipt-summer' }],
  },
}
