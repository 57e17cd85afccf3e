import type { Sample } from '@gateway/sample'

const bills = [
  { id: 'bill-held-1', amount: 100000 },
  { id: 'bill-held-2', amount: 50000 },
]

export const sample: Sample = {
  forLookups: ['uf_uf_custbillsub.company'],
  main: { newcomp: 'company-chengdu', reason: '成都公司支付钛白粉货款，需调入两张汇票' },
  tables: { uf_changebillsub: bills.map(({ id, amount }) => ({ cod: id, amount })) },
  choices: {
    newcomp: { 'company-chengdu': '恒澜达涂料（成都）有限公司' },
    'uf_changebillsub.cod': { 'bill-held-1': 'HP202600204', 'bill-held-2': 'HP202600219' },
  },
  others: { uf_uf_custbillsub: bills.map(bill => ({ ...bill, company: 'company-shanghai' })) },
}
