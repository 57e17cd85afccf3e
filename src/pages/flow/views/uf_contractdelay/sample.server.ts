import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { delaydate: inDays(90), reason: '工期顺延，申请延长合同有效期' } }
