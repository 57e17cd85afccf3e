import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { price: 268, reason: '项目分三期供货，申请全程执行同一单价。' } }
