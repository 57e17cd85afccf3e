import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '上月内墙乳胶漆已发货并对账，申请开具增值税专用发票' } }
