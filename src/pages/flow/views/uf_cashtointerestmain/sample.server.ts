import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户同意以账户现金余额支付所欠利息' } }
