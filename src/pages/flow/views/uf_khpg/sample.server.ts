import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '合同即将到期，评估是否继续合作' } }
