import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '工地赶在雨季前完工，请优先排产' } }
