import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { amount: 860000, usedate: inDays(7), reason: '成都工厂下月钛白粉及乳液采购用款' } }
