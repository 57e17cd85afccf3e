/*
 * Sample values for a request whose `bankno` at one layout differs from the one that the
 * `uf_supplier` row holds for the same supplier, 'carrier'.
 */
import type { Sample } from '../sample'

export const sample: Sample = {
  main: {
    supplierno: 'carrier',
    cardholder: '杭州远景物流有限公司',
    bankno: '6228480031234567',
    invoiceamount: '8,600.00',
    amount: 8600,
    fpqdnote: '增值税专用发票2张',
  },
  // The account has changed since.
  layouts: { '8a8ad0944a9e9c72014adc2e09450ac4': { main: { bankno: '6228480030000001' } } },
  choices: { supplierno: { carrier: '杭州远景物流有限公司' } },
  others: { uf_supplier: [{ requestid: 'carrier', bankno: '6228480031234567', owner: '杭州远景物流有限公司' }] },
}
