import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '按旺季销量调整下季度的计划' } }
