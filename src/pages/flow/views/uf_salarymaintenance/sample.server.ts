import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { amount: 8600, reason: '试用期满转正，按定级结果调整月薪' } }
