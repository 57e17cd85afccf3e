import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '原料仓季度盘点，两种物料账实不符' },
  tables: {
    uf_chpdcybglcsub: [
      { difference: -25, jcqk: '领料单漏录，已补录' },
      { difference: 12, jcqk: '' },
    ],
  },
  choices: { inventorytype: { '8a8acee272b57a330172bb1d33d706b7': '财务抽盘', '8a8acee272b57a330172bb1d33d706b6': '仓库自盘' } },
}
