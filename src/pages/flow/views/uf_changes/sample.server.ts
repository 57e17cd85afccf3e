import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    changename: '制漆车间投料方式变更',
    instructions: '粉料由人工投料改为负压输送，依据粉尘防爆安全规程。',
    measures: '管道静电接地，加装泄爆片，投用前培训操作工。',
    workshopop: '同意变更，安排在停产检修期间实施。',
    departop: '方案可行，同步修订操作规程。',
    huanop: '投用前须通过开车前安全审查。',
  },
  layouts: {
    '8a8ad0944a0e349b014a2d0f4d4c3655': { main: { workshopop: '', departop: '', huanop: '' } },
    '8a8ad0944a0e349b014a2d0fe0743660': { main: { departop: '', huanop: '' } },
    '8a8ad0944a0e349b014a2d10884d366b': { main: { huanop: '' } },
  },
}
