import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '连续三个月驻厂协助客户解决涂装问题，提请评价' } }
