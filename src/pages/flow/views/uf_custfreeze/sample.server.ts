import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户连续十二个月未提货，申请冻结账户' } }
