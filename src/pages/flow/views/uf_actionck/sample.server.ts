import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '三季度降本行动共五项，已完成四项，请检查确认' } }
