import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '推荐制漆车间调色技师参加本年度评选' } }
