import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { len1result: 92, len2result: 85, len3result: 88, len4result: 90, total: 87.6, result: '', ispass: '', reason: '四科学习均已完成' },
  refused: { grading: { main: { len4result: '', total: '', reason: '导师带教尚未评估' } } },
}
