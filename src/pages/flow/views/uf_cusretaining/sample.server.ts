import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户门店装修暂停进货，下季度恢复' } }
