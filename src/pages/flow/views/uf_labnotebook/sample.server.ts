import type { Sample } from '@gateway/sample'
import { notebookLines } from '../shared/research.server'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { title: '配方对比实验', fivepers: '', fivelev: '', reason: '验证替代原料对性能的影响' },
  tables: { uf_labnotebooksub: notebookLines, uf_labnotebooksub2: [{ testitem: '固含量', result: '48.2%' }] },
  layouts: { any: { main: { testitemsel: 'raw-material' } } },
  choices: {
    testitemsel: {
      '8a8ad09445abdf3b0145ac47613600c9': '乳胶漆',
      '8a8ad09445abdf3b0145ac47613600c8': '腻子',
      '8a8ad094473d732b0147584299f12bbc': '质感涂料',
      'raw-material': '原材料',
    },
  },
}
