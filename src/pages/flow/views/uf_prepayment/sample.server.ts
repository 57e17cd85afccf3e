import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { purchaseorder: 'solvent', payamount: 8400, balanceamount: 8400, actualamount: 8400 },
  // The sample invoices are for this order and do not name the prepayment.
  layouts: {
    '8a8ad0944d9941f5014d9f03fa545744': {
      main: { flowno: 'YF202400031', purchaseorder: 'resin', payamount: 20000, actualamount: 20000, balanceamount: 12000 },
    },
  },
  choices: { purchaseorder: { solvent: '溶剂采购订单', resin: '丙烯酸树脂采购订单' } },
}
