import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  tables: {
    uf_forigndis: [
      { pid: 1, discre: '协助成品仓移库', num: 4, hours: 16 },
      { pid: 2, discre: '为退货产品更换标签', num: 3, hours: 7.5 },
    ],
  },
}
