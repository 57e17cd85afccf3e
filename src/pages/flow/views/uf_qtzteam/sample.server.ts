import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户组建了六人的翻新施工团队' } }
