import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户已还清全部逾期货款及利息，申请退出黑名单' } }
