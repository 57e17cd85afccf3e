import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '核对并确认本季度授信利息' } }
