import type { Sample } from '@gateway/sample'
import { each } from '@/flow'
import { areaFlagNames, areaProject, companyProject } from '../shared/research'

export const sample: Sample = {
  main: {
    projectname: '抗污易洁内墙漆开发项目',
    projectno: 'YF-0318',
    reason: '项目已立项，请确定负责开发的工程师。',
    areaflag: [areaProject, companyProject],
    enareaid: '10231',
    enheadid: '10458',
    endeptid: '10612',
    ...each(['confirm1', 'confirm2', 'confirm3', 'confirm4'], ''),
  },
  choices: { areaflag: areaFlagNames },
}
