import { inDays, type Sample } from '@gateway/sample'
import { accountOf } from '@gateway/tables/v_payeeinfo'
import { usualCashItem } from '../shared/paymentLines'
import { accountKinds, companies, line, lineChoices } from '../shared/payments.server'

const { bankaccount, bankname, banknumber, receiptobjno, receiptobjname, ...bank } = accountOf('packaging')
const performance = '8a8ad0205b60a881015b669172cb537b'
const cashtype = '支付投标保证金'

const main = {
  supplierno: receiptobjno,
  supplier: receiptobjname,
  compcode: 'company-shanghai',
  margintype1: performance,
  payamount: 20_000,
  realpaymoney: 20_000,
  splittotal: 20_000,
  totalamount: '',
  actualpaydate: inDays(2),
  rebackdate: inDays(180),
  cardholder: bankname,
  bankno: bankaccount,
  banknumber,
  ...bank,
  cashitem: 'margins',
  bcdltype: 'online',
  ispublic: 'public',
  printnum: 0,
}
const paid = {
  ...line('供应商付款', accountOf('packaging'), 20_000),
  paydate: inDays(2),
  paytypecode: 'ZGYFK',
  flownamecode: 'ZFK13',
  flowname: '其他业务付款（保证金）',
  cashtype,
}
const earlierAccount = '6200560120001'

export const sample: Sample = {
  forLookups: ['printnum', 'uf_creditvoucher.amount'],
  main,
  tables: { uf_bcdl_payinfo: [paid], uf_creditvoucher: [{ creditmemu: '', creditcontent: '', amount: 20_000 }] },
  layouts: {
    // Here the supplier's margins that are still on their way are added up.
    '8a8ad0205b60a881015b6b8a087d67d0': { node: '8a8ad0205b60a881015b6140299b5680' },
    // The account has changed since.
    '8a8ad0205b60a881015b6bbe5f6113fe': {
      main: { bankno: earlierAccount },
      tables: { uf_bcdl_payinfo: [{ ...paid, bankaccount: earlierAccount }] },
    },
    '8a8ad0205b60a881015b6bbea47914a3': { main: { realpaymoney: '', rebackdate: '' } },
  },
  choices: {
    supplierno: { [receiptobjno]: receiptobjno, '200188': '200188' },
    compcode: companies,
    margintype1: {
      [performance]: '履约保证金',
      '8a8ad0205b60a881015b669172cb537c': '投标保证金',
      '8a8ad0205b60a881015b669172cb537d': '质量保证金',
    },
    cashitem: { margins: cashtype, goods: '购买商品支付的现金', [usualCashItem]: '其他经营支出' },
    bcdltype: { online: '银企直联' },
    ispublic: accountKinds,
    ...lineChoices,
  },
  others: {
    selectitem: [
      {
        typeid: 'margin-accounts',
        id: 'margins-shanghai',
        pid: 'company-shanghai',
        dsporder: '2000',
        objdesc: '2241030100',
        objname: '其他应付款-保证金',
      },
      {
        typeid: 'margin-accounts',
        id: 'margins-chengdu',
        pid: 'company-chengdu',
        dsporder: '2000',
        objdesc: '2241030200',
        objname: '其他应付款-保证金',
      },
    ],
  },
  words: { 事由: ['按合同约定缴纳保证金，期满后退回。'] },
}
