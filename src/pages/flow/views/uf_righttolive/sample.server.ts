import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '外派成都工厂期间申请公司住房' } }
