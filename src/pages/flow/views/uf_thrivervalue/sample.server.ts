import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '申请开展本年度的评估' } }
