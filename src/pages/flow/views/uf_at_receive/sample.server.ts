import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '收到涂料行业协会的年会通知，请阅示' } }
