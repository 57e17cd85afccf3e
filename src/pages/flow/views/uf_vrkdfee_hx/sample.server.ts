import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '服务门店本季度的推广已完成，按协议申请核销。' } }
