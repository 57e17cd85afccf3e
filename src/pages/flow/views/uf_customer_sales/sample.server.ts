import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '申报客户上季度的销量' } }
