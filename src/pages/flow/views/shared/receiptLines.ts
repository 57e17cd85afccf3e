import { assumed, beside, field } from '@/flow'

/** What a line's money is for. */
export const uses = {
  goods: '8a8ad0a03c1dd4fa013c221a3308122e',
  otherCash: '8a8ad09448c4a7fa0148f7697c090312',
  rebate: '8a8ad0a03f408879013f4ff5506b2a69',
}

/** The columns of `uf_receivecash1`, in which receipts and refunds both book their amounts. */
export const receiptLine = {
  customercode: field.record('客户编码'),
  customername: field.text('客户名称'),
  belongorg: field.department('归属部门'),
  usedtype: field.select('用途', beside(uses.goods)),
  amount: field.money('金额'),
}

export const billOfExchange = '8a8ad0a03b04431e013b08eea01126cf'

/** The bills with which a receipt was paid. */
export const billsReceived = field.table(
  '汇票明细',
  assumed({ hpno: field.text('汇票号码'), amount: field.money('票面金额'), expiredate: field.date('到期日') }),
)
