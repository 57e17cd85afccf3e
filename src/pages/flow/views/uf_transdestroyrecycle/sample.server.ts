import type { Sample } from '@gateway/sample'
import { storeTypes } from '../shared/stores.server'

const rack = { productno: 'rack', productdesc: '色卡展架 1.2米' }
const counter = { productno: 'counter', productdesc: '接待台 1.8米' }

export const sample: Sample = {
  main: {
    financedept: 'unit-settlement',
    kdzj: 12,
    cutmoney: 5600,
    cusaccount: '建店保证金账户',
    reason: '门店租约到期迁址，可用的物料转到新店。',
  },
  tables: {
    uf_transdesrecycle: [
      { ...rack, hsnum: 4, wsynum: 2, wzcmoney: 4800 },
      { ...counter, hsnum: 1, wsynum: 1, wzcmoney: 3600 },
    ],
    uf_switchin: [{ ...rack, quantity: 2 }],
  },
  layouts: { deduction: { main: { cutmoney: '', cusaccount: '' } } },
  choices: {
    zmdtype: storeTypes,
    financedept: { 'unit-jiangsu': '江苏省区', 'unit-settlement': '费用结算部' },
    dealtype: { '8a8ad094581fd5b40158952255630c7b': '转移', destroy: '销毁' },
    iscut: { '8a8ad094581fd5b40158953408070c98': '扣款', 'no-deduction': '不扣款' },
    'uf_transdesrecycle.productno': { rack: '色卡展架', counter: '接待台' },
    'uf_switchin.productno': { rack: '色卡展架' },
  },
}
