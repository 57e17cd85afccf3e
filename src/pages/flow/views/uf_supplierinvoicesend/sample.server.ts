import { yesNoLists } from '@/flow'
import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    supplierno: '100268',
    dueamount: 30000,
    planpaydate: inDays(30),
    isneedadvance: yesNoLists.common.yes,
    expecteddate: inDays(10),
    advancedate: '',
    interest: '',
  },
  tables: { uf_supplierinvoicesend2: [{ pono: 'resin' }, { pono: 'pigment' }] },
  choices: {
    rztype: {
      '8a8acee2742647600174289a64054c41': '材料采购入账',
      '8a8acee2742647600174289a64054c42': '工程服务入账',
      '8a8acee26c7e7dec016c8384b162169d': '设备采购入账',
      '8a8acee26c7e7dec016c8384b162169e': '设备维修入账',
    },
    paytype: {
      '8a8ad0a03f097d12013f0a6392a477b7': '材料款',
      '8a8ad0a03b6dd78f013b6ef2104c0854': '工程服务款',
      '8a8acee26d193ba9016d19d96ff00161': '设备款',
      '8a8acee26d193ba9016d19d96ff00160': '设备维修款',
    },
    'uf_supplierinvoicesend2.pono': { resin: '丙烯酸树脂采购订单', pigment: '钛白粉采购订单' },
  },
  others: {
    requestbase: [
      { id: 'resin-prepayment', requestname: '采购预付款' },
      { id: 'early-payment', requestname: '提前付款利率协议', isfinished: 1 },
    ],
    // The invoices are for this order and do not name its prepayment.
    uf_prepayment: [{ requestid: 'resin-prepayment', flowno: 'YF202400031', purchaseorder: 'resin', balanceamount: 12_000 }],
    uf_payadvance: [
      { requestid: 'early-payment', suppno: '100268', rate: 0.5, begindate: inDays(-60), enddate: inDays(120), updatetime: inDays(-2) },
    ],
    uf_stock_aorder: [
      { requestid: 'resin', orderno: 'CG202400118' },
      { requestid: 'pigment', orderno: 'CG202400126' },
    ],
  },
}
