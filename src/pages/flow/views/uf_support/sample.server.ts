import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户开拓新区域，申请市场支持。' } }
