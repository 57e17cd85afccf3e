import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { bzsm: '本季度考核得分已经人力资源部复核' },
  tables: {
    uf_ministerperf_sub: [
      { pid: '1', name: 'minister-gu', score: 92.5, relateflow: 'quarter-gu', remark: '销售回款超额完成' },
      { pid: '2', name: 'minister-meng', score: 86, relateflow: 'quarter-meng', remark: '新品上市推迟两周' },
    ],
  },
  choices: {
    'uf_ministerperf_sub.name': { 'minister-gu': '顾承志', 'minister-meng': '孟雅楠' },
    'uf_ministerperf_sub.relateflow': { 'quarter-gu': '季度绩效考核-顾承志', 'quarter-meng': '季度绩效考核-孟雅楠' },
  },
}
