import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { city: '武汉', begintime: inDays(3), endtime: inDays(5), reason: '处理地坪漆项目的现场投诉' },
  choices: { cclx: { domestic: '国内出差', abroad: '境外出差' } },
}
