import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { purchaseorder: 'solvent', payamount: 8400, balanceamount: 8400, actualamount: 8400 },
  layouts: {
    '8a8ad0944d9941f5014d9f03fa545744': {
      main: { purchaseorder: 'emulsion', payamount: 20000, actualamount: 20000, balanceamount: 12000 },
    },
  },
  choices: { purchaseorder: { solvent: '溶剂采购订单', emulsion: '苯丙乳液采购订单' } },
  words: { 事由: ['合同约定款到发货，申请按订单预付货款。'], '^供应商$': ['上海申达化工原料有限公司'] },
}
