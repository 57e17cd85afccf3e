import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  tables: { uf_360_advantage: [{ advantage: '熟悉工程涂料施工，跨部门协作主动' }] },
  refused: { '8a8ad0b969497a1801694d99040f1a11': { tables: { uf_360_advantage: [] } } },
  choices: { acctype: { 'for-promotion': '晋升评估', 'for-regular': '转正评估' } },
}
