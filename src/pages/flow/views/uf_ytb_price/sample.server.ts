import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { price: 268, reason: '配套产品随主材一并供货，申请专项单价。' } }
