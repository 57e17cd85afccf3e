import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { month: inDays(-30).slice(0, 7), amount: 126400, reason: '上月办公、差旅及会议费用汇总' } }
