import { inDays, type Sample } from '@gateway/sample'
import { ningbo } from '../shared/customerAccounts.server'
import { discountTypes, electronic, kinds } from './options'

const bill = (amount: number, days: number, interest: number) => ({
  amount,
  expiredate: inDays(days - 1),
  txtype: discountTypes.deducted,
  rate: 0.048,
  txje: interest,
  interest,
  inamount: amount - interest,
})
const rates = [
  { requestid: 'rate-dealers', source: 'dealer', customername: '', rate: 5.2, begindate: inDays(-300) },
  { requestid: 'rate-anju-earlier', source: '', customername: ningbo.id, rate: 5, begindate: inDays(-200) },
  { requestid: 'rate-anju', source: '', customername: ningbo.id, rate: 4.8, begindate: inDays(-30) },
]

export const sample: Sample = {
  main: {
    applier: 'nbanju',
    aplytime: inDays(-1),
    kinds: kinds.discounted,
    hptype: electronic,
    rate: 4.8,
    rzjehj: 148080,
    txjehj: 1920,
    reason: '以两张电子汇票支付第四季度货款',
  },
  tables: { uf_uf_custbillsub: [bill(100000, 73, 960), bill(50000, 146, 960)] },
  layouts: {
    '8a8ad0944862cd3d01488bad5885200b': {
      main: { rate: '' },
      tables: { uf_uf_custbillsub: [{ ...bill(100000, 73, 0), interest: '', inamount: '' }] },
    },
  },
  refused: { '8a8acee27d92bf95017d939a85b71115': { tables: { uf_uf_custbillsub: [{ ...bill(100000, 73, 960), receivebank: '' }] } } },
  choices: {
    kinds: { [kinds.plain]: '银行承兑汇票', [kinds.discounted]: '商业承兑汇票' },
    hptype: { [electronic]: '电子汇票', paper: '纸质汇票' },
    source: { dealer: '经销商', project: '工程直销' },
    'uf_uf_custbillsub.receivebank': { east: '城东支行', riverside: '滨江支行' },
    'uf_uf_custbillsub.txtype': {
      [discountTypes.deducted]: '票面扣息',
      [discountTypes.free]: '不贴息',
      [discountTypes.paidApart]: '另付贴息',
    },
  },
  others: {
    uf_customer_logon: [{ logonname: 'nbanju', custname: ningbo.id }],
    uf_rateset: rates.map(rate => ({ ...rate, kinds: kinds.discounted, enddate: inDays(365) })),
    requestbase: rates.map(({ requestid, begindate }) => ({
      id: requestid,
      requestname: '贴息率设置',
      createdate: begindate,
      isfinished: 1,
    })),
  },
}
