import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '年度回款达标，按政策兑现返利。' } }
