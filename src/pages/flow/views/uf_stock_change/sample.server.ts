import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { content: '交货日期推迟一周，数量不变。', reason: '生产计划调整。' },
}
