import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '任现职已满一年，申请参加本期评价' } }
