import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { appreason: '原采购员调岗，所负责的供应商需移交。' },
  words: { 流程状态: ['审批中'] },
}
