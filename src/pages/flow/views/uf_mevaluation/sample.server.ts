import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '本期工作已总结，提请评价' } }
