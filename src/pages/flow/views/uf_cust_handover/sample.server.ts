import { type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow/fields'

const handedOver = Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9].map(item => [`jsrcheck${item}`, yesNoLists.standard.yes]))

export const sample: Sample = {
  main: { ...handedOver, reason: '原区域经理离职，名下客户交由新任经理负责' },
  tables: { uf_cust_change_item: [{ linkarrears: 'arrears-finished' }] },
  refused: {
    'receiver-confirms': { main: { jsrflag: '' } },
    'arrears-first': { tables: { uf_cust_change_item: [{ linkarrears: 'arrears-finished' }, { linkarrears: 'arrears-open' }] } },
  },
  others: {
    requestbase: [
      { id: 'arrears-finished', requestname: '欠款客户交接-南京金陵建材', isfinished: 1 },
      { id: 'arrears-open', requestname: '欠款客户交接-苏州吴越涂料', isfinished: 0 },
    ],
    uf_cust_arrears: [{ requestid: 'arrears-finished' }, { requestid: 'arrears-open' }],
  },
}
