import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '原业务代表调往其他区域' },
  tables: { uf_cust_change_item: [{ linkarrears: 'arrears-finished' }] },
  refused: {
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
