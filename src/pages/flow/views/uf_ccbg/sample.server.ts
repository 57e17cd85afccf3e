import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '本月成品仓账实相符，临期产品已单独存放' } }
