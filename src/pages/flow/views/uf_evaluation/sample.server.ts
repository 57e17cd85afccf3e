import type { Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: { title: '小试样品评价', conclusion: '各项性能达到立项指标，可以进入中试', reason: '小试阶段结束' },
  choices: { projectname: projects },
}
