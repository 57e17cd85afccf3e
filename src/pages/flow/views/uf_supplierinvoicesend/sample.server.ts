import { yesNoLists } from '@/flow/fields'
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
    uf_stock_aorder: [
      { requestid: 'resin', orderno: 'CG202400118' },
      { requestid: 'pigment', orderno: 'CG202400126' },
    ],
  },
}
