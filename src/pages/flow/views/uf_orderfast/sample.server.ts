import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '门店断货，客户已付款等待提货' } }
