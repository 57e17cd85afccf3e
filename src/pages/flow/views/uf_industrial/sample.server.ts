import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '为钢结构客户安排防腐底漆试涂' } }
