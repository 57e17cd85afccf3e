import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { awardee: '灌装线改造项目组', amount: 5000, reason: '灌装线改造提前完成，申请奖励项目组' } }
