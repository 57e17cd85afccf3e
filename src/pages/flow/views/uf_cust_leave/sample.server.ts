import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户转行，申请终止合作' } }
