import { date, number, record, select, text } from '@/flow'

/** What a line of `uf_bcdl_payinfo` tells the bank: how much goes when, how, and to which account. */
export const lineColumns = {
  companycode: text('公司代码'),
  paydate: date('付款日期'),
  paytypecode: text('付款类型代码'),
  paytypename: text('付款类型'),
  flowno: text('单号'),
  flownamecode: text('流程代码'),
  flowname: text('流程'),
  receiptobjno: text('收款方编号'),
  receiptobjname: text('收款方'),
  paymoney: number('付款金额'),
  paymothed: select('付款方式'),
  bankaccount: text('银行账号'),
  banknumber: text('开户行行号'),
  bankname: text('户名'),
  bankcode: text('银行代码'),
  bank: text('银行'),
  abcpccode: text('省市代码'),
  abcpcname: text('省市'),
  cashtype: text('现金流项目'),
  ispublic: select('对公/对私'),
}
/** Lines that may be paid by a bill of exchange name it. */
export const lineColumnsWithBill = { ...lineColumns, relatedraft: record('关联汇票') }
