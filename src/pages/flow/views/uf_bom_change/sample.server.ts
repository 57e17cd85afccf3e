import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { change: '包装桶由18L马口铁桶改为18L塑料桶，桶盖随之更换。', reason: '铁桶交期不稳定，塑料桶已通过跌落和堆码试验' },
  words: { 产品名称: ['净味内墙乳胶漆'] },
}
