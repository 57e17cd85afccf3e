import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '申请调整两个办事处的值班安排' } }
