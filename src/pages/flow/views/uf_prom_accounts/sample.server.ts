import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '满赠促销已结束，按实际出货量结算。' } }
