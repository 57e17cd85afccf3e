import type { Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: {
    title: '项目结题时间变更',
    changecontent: '结题时间顺延两个月，增加一轮人工老化试验',
    reason: '主体乳液停产，替代原料需要重新验证',
  },
  choices: { projectname: projects },
}
