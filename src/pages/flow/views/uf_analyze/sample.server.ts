import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '申请分析三季度外墙漆退货增多的原因' } }
