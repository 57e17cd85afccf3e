import type { Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: { title: '产品阶段报告', content: '配方已定型，储存稳定性试验通过，单位成本下降4%', reason: '阶段工作完成，提交评审' },
  choices: { projectname: projects },
}
