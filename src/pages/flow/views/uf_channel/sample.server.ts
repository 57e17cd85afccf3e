import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '申请在当地开拓家装公司渠道' } }
