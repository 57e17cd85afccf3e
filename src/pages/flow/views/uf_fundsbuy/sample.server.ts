import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { product: '稳盈货币市场基金', amount: 3000000, reason: '淡季资金闲置，申购可随时赎回的货币基金' } }
