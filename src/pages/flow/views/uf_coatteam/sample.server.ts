import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户的涂装队已完成培训，申请登记' } }
