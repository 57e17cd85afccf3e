import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '经销商参加外墙涂料招标，须提供厂家授权书' } }
