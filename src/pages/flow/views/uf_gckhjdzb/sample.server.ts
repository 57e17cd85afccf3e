import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '确认工程客户下季度销售指标' } }
