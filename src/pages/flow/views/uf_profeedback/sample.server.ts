import type { Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: {
    proname: '弹性外墙涂料',
    model: 'WT-820',
    prousage: '已用于三个住宅项目，滚涂顺畅，遮盖良好',
    sugforlater: '低温下表干偏慢，建议开发冬季配方',
  },
  layouts: { '8a8ad09562dd555f0162e1a74d0f259e': { main: { prousage: '', sugforlater: '' } } },
  choices: { projectname: projects },
}
