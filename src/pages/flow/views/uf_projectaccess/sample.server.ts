import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '甲方资信良好，申请项目准入' } }
