import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '项目按期完工且回款达标，申请奖励' } }
