import { inDays, type Sample } from '@gateway/sample'
import { accountOf } from '@gateway/tables/v_payeeinfo'
import { accountKinds, line, lineChoices, paymentMethods } from '../shared/payments.server'

const payment = { companycode: '1000', paytypecode: 'ZCWFK', paytypename: '财务类付款', paymoney: 36_500 }
const again = {
  ...line(payment.paytypename, accountOf('packaging'), payment.paymoney),
  paydate: inDays(2),
  paytypecode: payment.paytypecode,
  flownamecode: 'ZFK11',
  flowname: '重新付款并冲销',
}

export const sample: Sample = {
  main: { selectpayee: 'packaging', ispublic: 'public' },
  tables: { uf_re_bcdl: [{ ...payment, paymothod: again.paymothed }], uf_bcdl_payinfo: [again] },
  choices: {
    selectpayee: { packaging: '常州立新包装制品有限公司', machines: '苏州恒泰机电设备有限公司', charity: '滨江区慈善基金会' },
    ispublic: accountKinds,
    ...lineChoices,
    'uf_re_bcdl.paymothod': paymentMethods,
  },
  words: { 事由: ['原付款因收款账号有误被银行退回，冲销后重新支付。'] },
}
