import { inDays, type Sample } from '@gateway/sample'
import { chengdu, codesOf, customer, division, lineOf } from '../shared/customerAccounts.server'
import { uses } from '../shared/receiptLines'

const dealer = customer('jinan-quancheng', 'KH300371', '济南泉城家居广场')
const other = customer('wuxi-huishan', 'KH300388', '无锡惠山涂料经营部')
const daysAgo = (days: number) => inDays(-days).replaceAll('-', '')
/** Each has been overdue for so many days, at so much a day. */
const orders = [
  { custname: dealer.id, orderno: 'SO26090412', days: 20, daily: 42 },
  { custname: dealer.id, orderno: 'SO26100187', days: 12, daily: 55 },
  { custname: other.id, orderno: 'SO26090655', days: 16, daily: 80 },
]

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
  layouts: {
    // Orders of its own: once a relief has ended, its days are lost to others.
    'relief-review': {
      main: { distrcode: other.finance, distrname: other.id, interestamount: 160, reason: '因我司发错色号延误交付，申请减免逾期利息' },
      tables: {
        uf_creditdetail: [
          { flowno: 'SO26090655', currentinterest: 1280, changeinterest: 1280, mxstarttime: inDays(-16), mxendtime: inDays(-1) },
        ],
      },
    },
  },
  refused: {
    // Its rows are yet to be made.
    '8a8acea86711d84f0167278fd92d2a3b': { tables: { uf_creditdetail: [] } },
    // A payment of this dealer is on its way.
    'relief-review': { main: { distrcode: chengdu.finance, distrname: chengdu.id } },
  },
  choices: {
    distrcode: codesOf('finance', dealer, other, chengdu),
    distrname: Object.fromEntries([dealer, other, chengdu].map(({ id, name }) => [id, name])),
  },
  others: {
    uf_customer_finance: [dealer.financeRecord, other.financeRecord, chengdu.financeRecord],
    uf_customer_services: [dealer.accountRecord, chengdu.accountRecord],
    uf_receivecash1: [{ requestid: 'receipt-running', ...lineOf(chengdu, uses.goods, 20000) }],
    requestbase: [{ id: 'receipt-running', requestname: '客户打款' }],
    uf_creditdetails: orders.map(({ custname, orderno, days, daily }) => ({
      custname,
      dept: division,
      requestid: `credit-${orderno}`,
      orderno,
      interest: days * daily,
      intereststlock: 0,
      intereststartday: daysAgo(days),
      ordercreateday: daysAgo(days + 60),
    })),
    v_interest_detail_log: orders.flatMap(({ custname, orderno, days, daily }) =>
      Array.from({ length: days }, (_, n) => daysAgo(n + 1)).map(day => ({
        custname,
        dept: division,
        orderno,
        interesttype: '逾期利息',
        interest: daily,
        interestday: day,
        createday: day,
      })),
    ),
  },
}
