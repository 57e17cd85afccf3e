import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { material: '18L桶提手', quantity: 5000, reason: '旺季备货，现有库存只够一周使用' } }
