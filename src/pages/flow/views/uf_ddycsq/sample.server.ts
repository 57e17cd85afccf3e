import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { problem: '下单时色号选错，订单已排产但尚未调色。', reason: '申请撤回订单后重新下单' } }
