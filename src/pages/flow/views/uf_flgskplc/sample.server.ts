import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '货物已签收，申请开具增值税专用发票' } }
