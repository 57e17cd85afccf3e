import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '旺季订单增加，灌装线需临时增加人手', neednum: 6 } }
