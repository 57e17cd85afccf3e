import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { price: 268, reason: '新客户首批订单，申请按一级经销价执行。' } }
