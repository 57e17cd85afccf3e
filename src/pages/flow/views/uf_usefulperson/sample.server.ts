import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { enterdate: inDays(-30) } }
