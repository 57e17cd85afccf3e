import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { price: 268, reason: '新品下月上市，按成本和同类产品定价。' },
  words: { 产品名称: ['净味内墙乳胶漆'] },
}
