import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '经销商提出业务申请，详见附件' } }
