import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { applymoney: 20000, usdmoney: 7500, unusedmoney: 12500 } }
