import { inDays } from '@gateway/sample'
import { billOfExchange, onlineBanking } from './paymentLines'

/** The account of a payee `p` at his bank `b`, under the names that payment lines have. */
export const account = ['p.bankaccount', 'b.banknumber', 'p.bankname', 'p.bankcode', 'p.bank', 'p.abcpccode', 'p.abcpcname'] as const

export const companies = { 'company-shanghai': '恒澜达涂料有限公司', 'company-chengdu': '恒澜达涂料（成都）有限公司' }
export const accountKinds = { public: '对公', private: '对私' }
export const paymentMethods = { [onlineBanking]: '网银（农行）', [billOfExchange]: '汇票' }

/** What the cells of a payment line offer. */
export const lineChoices = {
  'uf_bcdl_payinfo.paymothed': paymentMethods,
  'uf_bcdl_payinfo.relatedraft': { 'bill-shanghai': 'HP202600118', 'bill-chengdu': 'HP202600125' },
  'uf_bcdl_payinfo.ispublic': accountKinds,
}

/** A payment line, through online banking unless a bill of exchange pays. */
export const line = (type: string, account: object, paymoney: number, relatedraft = '') => ({
  ...account,
  companycode: '1000',
  paydate: inDays(3),
  paytypename: type,
  flowname: type,
  paymoney,
  paymothed: relatedraft ? billOfExchange : onlineBanking,
  relatedraft,
  cashtype: '其他经营支出',
  ispublic: 'public',
})
