import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '专卖店开业十周年庆典，申请拱门、礼品和费用支持。' } }
