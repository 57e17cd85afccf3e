import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '小区翻新推广已结束，照片和发票齐全，申请核销。' } }
