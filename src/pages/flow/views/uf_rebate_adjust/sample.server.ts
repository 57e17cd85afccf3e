import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '上季度有一笔退货未扣除，相应调整返利。' } }
