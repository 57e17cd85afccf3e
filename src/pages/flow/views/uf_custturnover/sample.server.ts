import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '销售区域调整，客户移交给新的负责人' } }
