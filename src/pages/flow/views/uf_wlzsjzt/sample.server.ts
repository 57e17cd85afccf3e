import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '两款产品已由新配方替代，库存售完，申请冻结物料' },
  tables: {
    uf_wlzsjzt_zb: [
      { bomidbrow: 'old-interior', bomid: 'NQ2100', bomdesc: '经济型内墙乳胶漆 18L' },
      { bomidbrow: 'old-exterior', bomid: 'WQ4100', bomdesc: '平涂外墙漆 20kg' },
    ],
  },
  choices: { 'uf_wlzsjzt_zb.bomidbrow': { 'old-interior': 'NQ2100', 'old-exterior': 'WQ4100' } },
  words: { 物料状态标记: ['冻结', '停用'] },
}
