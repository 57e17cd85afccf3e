import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { price: 268, reason: '客户一次采购量大，同类产品报价较低，申请优惠单价。' } }
