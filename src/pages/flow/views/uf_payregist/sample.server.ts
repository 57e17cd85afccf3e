import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { concent: '重复支付的运费退回' },
  choices: { belongwf: { freight: '采购运费结算', supplier: '供应商付款', expense: '费用付款' } },
}
