import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    supplierno: 'carrier',
    cardholder: '杭州远景物流有限公司',
    bankno: '6228480031234567',
    invoiceamount: 8600,
    amount: 8600,
    fpqdnote: '增值税专用发票2张',
  },
  tables: {
    uf_purchfresettle_sub: [
      { pono: 'resin', amount: 5000 },
      { pono: 'pigment', amount: 3600 },
    ],
  },
  // The account has changed since.
  layouts: { '8a8ad0944a9e9c72014adc2e09450ac4': { main: { bankno: '6228480030000001' } } },
  choices: {
    'uf_purchfresettle_sub.pono': { resin: '丙烯酸树脂采购订单', pigment: '钛白粉采购订单' },
    supplierno: { carrier: '杭州远景物流有限公司' },
  },
  others: { uf_supplier: [{ requestid: 'carrier', bankno: '6228480031234567', owner: '杭州远景物流有限公司' }] },
  words: { 事由: ['上月原料运费已与承运商对账，发票齐全。'] },
}
