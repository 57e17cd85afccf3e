import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '新客户已签约，登记基本信息' } }
