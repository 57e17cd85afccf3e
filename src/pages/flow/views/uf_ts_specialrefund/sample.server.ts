import type { Sample } from '@gateway/sample'
import { chengdu, ningbo } from '../shared/customerAccounts.server'

export const sample: Sample = {
  main: {
    custid: ningbo.finance,
    custcode: ningbo.code,
    custname: ningbo.name,
    collectionmoney: 26000,
    refundmoney: 8500,
    status: '审批中',
    reason: '外墙涂料订单减量，退还多收的货款',
  },
  layouts: { '8a8acee273b76ab50173b83b474361d0': { main: { status: '待提交' } } },
  refused: { '8a8acee273b76ab50173b83b474361d0': { main: { refundmoney: 28500 } } },
  choices: { custid: { [ningbo.finance]: ningbo.name, [chengdu.finance]: chengdu.name } },
  others: {
    uf_customerinfo: [ningbo.masterRecord, chengdu.masterRecord],
    uf_customer_finance: [ningbo.financeRecord, chengdu.financeRecord],
  },
}
