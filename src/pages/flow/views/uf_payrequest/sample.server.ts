import { yesNoLists } from '@/flow'
import { inDays, type Sample } from '@gateway/sample'
import { accountOf } from '@gateway/tables/v_payeeinfo'
import { accountKinds, companies, line, lineChoices } from '../shared/payments.server'

const salaries = '8a8ad0944c016be2014c10cde7811487'
const taxes = '8a8ad0f860e06e660160e8e613b25a5e'

const payment = { company: 'company-shanghai', paydate: inDays(3), ispublic: 'public', bcdltype: 'online' }
const donation = { selectpayee: 'charity', ...accountOf('charity'), ...payment, paymoney: 60_000, splittotal: 60_000 }
const wages = { selectpayee: 'payroll', ...accountOf('payroll'), ...payment, paymoney: 80_000, splittotal: 80_000 }

const donated = (paymoney: number, relatedraft?: string) => ({
  ...line('捐赠类付款', accountOf('charity'), paymoney, relatedraft),
  paytypecode: 'ZJZFK',
  flownamecode: 'ZFK15',
})
/** Several requests pay from the same bill. */
const paidByBill = { uf_bcdl_payinfo: [donated(40_000), donated(20_000, 'bill-shanghai')] }
const paidWages = {
  ...line('财务类付款', accountOf('payroll'), 80_000),
  paytypecode: 'ZCWFK',
  flownamecode: 'ZFK09',
}

const basis = {
  totalamount: 480_000,
  payamount: 300_000,
  unpayamount: 180_000,
  applyamount: 120_000,
  payamount1: 60_000,
  unpayamount1: 60_000,
}
const salary = {
  money1: 52_000,
  money2: 18_000,
  money3: 9600,
  money4: 4200,
  money5: 3000,
  money6: 1500,
  money7: 800,
  money8: 0,
  dedumoney: 9100,
  totalmoney: 80_000,
}
const taxAmounts = {
  yjzzs: 61_000,
  cswhjss: 4270,
  jyffj: 1830,
  dfjyfj: 1220,
  yhs: 380,
  grsds: 6300,
  qysds: 0,
  sljszl: 0,
  ghjf: 5000,
  qt: 0,
  shjje: 80_000,
}

const byType = (paytype: string) => ({
  main: { ...wages, paytype, cashitem: paytype === taxes ? 'taxes' : 'wages' },
  tables: { uf_bcdl_payinfo: [paidWages] },
})

export const sample: Sample = {
  main: { ...donation, ...basis, ...salary, ...taxAmounts, iscontract: yesNoLists.common.yes },
  tables: {
    uf_bcdl_payinfo: [donated(60_000)],
    uf_salarydatail: [
      { objname: '生产中心', money: 52_000, remark: '本月工资' },
      { objname: '物流部', money: 28_000, remark: '本月工资' },
    ],
  },
  layouts: {
    '8a8ad0b96aaf61fe016ab1b324dd033d': { main: { cashitem: '' }, tables: paidByBill },
    '8a8ad0b96aaf61fe016ab1b42a2a0463': { main: { iscontract: yesNoLists.common.no }, tables: paidByBill },
    '8a8ad0944b573a24014bd85ee1df2a06': byType(salaries),
    '8a8ad0944b573a24014bd86142932a43': byType(salaries),
    '8a8ad0944b573a24014bd86288902a7f': byType(taxes),
    '8a8ad0944b573a24014bd86331ef2abb': byType(taxes),
    // The account has changed since.
    '8a8ad0944b573a24014bd863dc582af7': {
      main: { ...wages, paytype: salaries, cashitem: 'wages', bankaccount: '6200348810001', BCDL_MAXAMOUNT: 100_000, BCDL_MAXAMOUNT_W: 10 },
      tables: { uf_bcdl_payinfo: [{ ...paidWages, bankaccount: '6200348810001' }] },
    },
    '8a8ad0944b573a24014bd8ff0f4d0d3d': byType(taxes),
    '8a8ad0944c305396014c35d8afbd6f12': byType(salaries),
  },
  // More than online banking pays at once.
  refused: {
    '8a8ad0b96aaf61fe016ab1b324dd033d': {
      main: { paymoney: 5_200_000, splittotal: 5_200_000 },
      tables: { uf_bcdl_payinfo: [donated(5_200_000)] },
    },
    '8a8ad0944b573a24014bd863dc582af7': { main: { BCDL_MAXAMOUNT: 50_000, BCDL_MAXAMOUNT_W: 5 } },
  },
  choices: {
    company: companies,
    selectpayee: { charity: '滨江区慈善基金会', payroll: '员工工资代发专户', packaging: '常州立新包装制品有限公司' },
    paytype: {
      [salaries]: '员工工资',
      '8a8ad0de5dd4cee0015e2cbdce205a37': '年终奖金',
      '8a8ad0de5dd4cee0015e2cbdce205a38': '离职补偿',
      [taxes]: '税费',
    },
    cashitem: { '8a8acee27bde1226017bde23896a02c8': '其他经营支出', wages: '支付职工薪酬', taxes: '支付各项税费' },
    bcdltype: { online: '银企直联' },
    ispublic: accountKinds,
    ...lineChoices,
  },
}
