import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { price: 268, reason: '项目分三期供货，申请全程执行同一单价。' },
  words: { 产品名称: ['弹性外墙涂料'] },
}
