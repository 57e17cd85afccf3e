import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '经销商新组建翻新施工队，申请开业推广支持。' } }
