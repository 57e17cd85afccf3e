import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '经销商旺季备货，申请资金支持' } }
