import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '已通过面试和入职体检，申请办理入职' } }
