import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '旺季前调整华南仓的内墙漆库存' } }
