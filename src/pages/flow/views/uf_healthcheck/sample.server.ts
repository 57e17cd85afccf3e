import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { checkman: '林浩', reason: '上岗前职业健康检查' },
  choices: { isok: { passed: '合格', failed: '不合格' } },
}
