import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '女职工体检费用', payee: '体检中心', payamount: 12600 },
}
