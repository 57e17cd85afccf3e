import { inDays, type Sample } from '@gateway/sample'
import { chengdu, codesOf, customer, division, lineOf } from '../shared/customerAccounts.server'
import { uses } from '../shared/receiptLines'

const dealer = customer('jinan-quancheng', 'KH300371', '济南泉城家居广场')
const daysAgo = (days: number) => inDays(-days).replaceAll('-', '')
/** Each has been overdue for so many days, at so much a day. */
const orders = [
  { orderno: 'SO26090412', days: 20, daily: 42 },
  { orderno: 'SO26100187', days: 12, daily: 55 },
]
const owed = { custname: dealer.id, dept: division }

export const sample: Sample = {
  main: {
    applydate: inDays(-3),
    distrcode: dealer.finance,
    distrname: dealer.id,
    distrdept: division,
    subinterest: 1280,
    interestamount: 194,
    isvalid: '',
    reason: '因我司调色返工延误交付，申请减免两笔订单的逾期利息',
  },
  tables: {
    uf_creditdetail: [
      { flowno: 'SO26090412', currentinterest: 840, changeinterest: 840, mxstarttime: inDays(-20), mxendtime: inDays(-1) },
      { flowno: 'SO26100187', currentinterest: 660, changeinterest: 440, mxstarttime: inDays(-8), mxendtime: inDays(-1) },
    ],
  },
  refused: {
    // Its rows are yet to be made.
    '8a8acea86711d84f0167278fd92d2a3b': { tables: { uf_creditdetail: [] } },
    // A payment of this dealer is on its way.
    'relief-review': { main: { distrcode: chengdu.finance, distrname: chengdu.id } },
  },
  choices: { distrcode: codesOf('finance', dealer, chengdu), distrname: { [dealer.id]: dealer.name, [chengdu.id]: chengdu.name } },
  others: {
    uf_customer_finance: [dealer.financeRecord, chengdu.financeRecord],
    uf_customer_services: [dealer.accountRecord, chengdu.accountRecord],
    uf_receivecash1: [{ requestid: 'receipt-running', ...lineOf(chengdu, uses.goods, 20000) }],
    requestbase: [{ id: 'receipt-running', requestname: '客户打款' }],
    uf_creditdetails: orders.map(({ orderno, days, daily }) => ({
      ...owed,
      requestid: `credit-${orderno}`,
      orderno,
      interest: days * daily,
      intereststlock: 0,
      intereststartday: daysAgo(days),
      ordercreateday: daysAgo(days + 60),
    })),
    v_interest_detail_log: orders.flatMap(({ orderno, days, daily }) =>
      Array.from({ length: days }, (_, n) => daysAgo(n + 1)).map(day => ({
        ...owed,
        orderno,
        interesttype: '逾期利息',
        interest: daily,
        interestday: day,
        createday: day,
      })),
    ),
  },
}
