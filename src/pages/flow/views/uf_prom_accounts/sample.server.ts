import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { hjje1: 21_200, reason: '国庆促销已结束，凭发票申请核销。' },
  tables: {
    uf_fpqd: [{ fplxdm: '004', tax: 1200 }],
    uf_prom_detail: [
      { czfy: 15_900, inputtax: '' },
      { czfy: 5300, inputtax: '' },
    ],
  },
}
