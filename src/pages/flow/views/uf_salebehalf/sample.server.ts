import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    reason: '本月销售行为评分',
    remark: '',
    attach: '',
    realscore001: 8,
    realscore002: 22,
    realscore003: 18,
    realscore004: 9,
    realscore005: 13,
    realscore006: 8,
    realscore007: 10,
    realscore: 88,
  },
  refused: {
    '8a8acee28336354201833c61b3c7627d': { main: { realscore002: 26, realscore: 92 } },
    'first-item': { main: { realscore001: -2, realscore: 78 } },
  },
}
