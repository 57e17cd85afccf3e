import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { amount: 12600, reason: '工程完工后剩余未开封产品，客户申请退回' } }
