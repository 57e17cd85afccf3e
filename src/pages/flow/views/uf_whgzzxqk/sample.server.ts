import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '本月计划的六项工作均已按期完成' } }
