import type { Sample } from '@gateway/sample'

export const sample: Sample = { words: { 申请原因: ['该供应商同时向我司购货，双方同意以应收货款抵减应付款。'] } }
