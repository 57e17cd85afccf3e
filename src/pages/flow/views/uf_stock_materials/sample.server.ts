import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '库存已低于安全库存，需在旺季前补足。' },
}
