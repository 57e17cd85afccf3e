import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { amount: 20_000, reason: '家人住院急需周转，分十个月从工资中扣还' } }
