import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '预付款对应的发票已收到，申报入账' } }
