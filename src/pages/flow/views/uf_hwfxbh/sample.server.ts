import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '本期入选的三篇文章已审定，申请编号入库' } }
