import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '灌装车间节日加班期间的安全安排' } }
