import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { dcxl: '286.5', hetl: 330, memo: '客户明年计划新开两家专卖店，目标量上调约15%。' },
  choices: { lctype: { renewal: '到期续签', early: '提前续签' } },
}
