import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { amount: 3260, reason: '月末盘点差异已复盘确认，申请调整账面库存' } }
