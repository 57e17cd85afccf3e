import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '门店店招已更换并验收，申请核销。' } }
