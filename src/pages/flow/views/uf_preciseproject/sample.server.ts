import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '项目即将招标，申请列为精准项目' } }
