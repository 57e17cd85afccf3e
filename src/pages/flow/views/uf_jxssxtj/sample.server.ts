import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '根据年度信用评估结果调整授信额度' } }
