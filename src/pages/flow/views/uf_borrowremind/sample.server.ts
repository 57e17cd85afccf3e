import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { borrowmoney: [5000, 8000], applydate: inDays(-53), paydate: inDays(-50), limitdate: inDays(10) } }
