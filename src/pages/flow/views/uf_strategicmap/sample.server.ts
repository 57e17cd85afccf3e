import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '按明年的经营目标更新营销中心的战略地图' } }
