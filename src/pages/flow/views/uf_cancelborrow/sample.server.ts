import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { borrowmoney: 5000, reason: '经销商培训会改期，借款尚未支付，申请撤销' } }
