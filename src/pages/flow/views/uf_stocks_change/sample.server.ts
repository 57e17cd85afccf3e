import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { content: '乳液增加 5 吨，成膜助剂减少 1 吨。', reason: '下月排产的品种有变化。' },
}
