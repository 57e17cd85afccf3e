/*
 * Sample values for a request with one row in each of two sub-tables, which share the same payment
 * and the same method of payment.
 */
import { inDays, type Sample } from '../sample'
import { accountOf } from '../tables/v_payeeinfo'

const online = '8a8ad0f850f9f4b7015113098da30311'
const payment = { companycode: '1000', paytypecode: 'ZCWFK', paytypename: '财务类付款', paymoney: 36_500 }
/**
 * The order of the spreads matters: the keys written out below replace any of the same name from
 * `payment` or `accountOf`.
 */
const line = {
  ...payment,
  ...accountOf('packaging'),
  paydate: inDays(2),
  flownamecode: 'ZFK11',
  flowname: '重新付款并冲销',
  paymothed: online,
  relatedraft: '',
  cashtype: '其他经营支出',
  ispublic: 'public',
}

export const sample: Sample = {
  main: { selectpayee: 'packaging', ispublic: 'public' },
  tables: { uf_re_bcdl: [{ ...payment, paymothod: online }], uf_bcdl_payinfo: [line] },
  choices: {
    selectpayee: { packaging: '常州立新包装制品有限公司', machines: '苏州恒泰机电设备有限公司', charity: '滨江区慈善基金会' },
    ispublic: { public: '对公', private: '对私' },
    'uf_re_bcdl.paymothod': { [online]: '网银（农行）', '8a8ad0f850f9f4b7015113098da30312': '汇票' },
  },
}
