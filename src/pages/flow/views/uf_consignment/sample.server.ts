import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { amount: 48000, reason: '新品在门店寄售三个月，按实际销量结算' } }
