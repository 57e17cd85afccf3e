import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { amount: 3000, reason: '到货比约定晚五天，按合同扣款。' },
  choices: { fklx: { late: '交货延误', quality: '质量不合格' } },
}
