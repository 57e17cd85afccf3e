import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '灌装线改造提前完成，申请奖励项目组' } }
