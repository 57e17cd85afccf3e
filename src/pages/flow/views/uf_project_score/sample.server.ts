import type { Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: { title: '项目结题评分', score: 88, reason: '项目按期结题，各项指标达成' },
  choices: { projectname: projects },
}
