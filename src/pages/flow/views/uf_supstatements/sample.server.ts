import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = { main: { enddate: inDays(-5), amount: 37_000, reason: '上月往来对账', remark: '双方余额一致' } }
