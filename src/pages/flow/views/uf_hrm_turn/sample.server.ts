import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const reqman = personId(41)
const hrexplain = '同事评价良好，客户沟通能力突出'

export const sample: Sample = {
  forLookups: ['uf_len_feedback.nodeid'],
  lookupsOnlyFill: true,
  main: {
    turnman: reqman,
    reason: '试用期届满，各项任务均已完成',
    entrydate: inDays(-85),
    turndate: inDays(6),
    result1: '符合岗位要求',
    result2: '88.5',
    hrexplain,
    pxcj: '92',
  },
  layouts: {
    '8a8ad0a03970f18f0139710347590050': { main: { result1: '', result2: '', hrexplain: '' } },
    '8a8ad0a03970f18f013971158d240292': { main: { pxcj: '' } },
  },
  choices: { advise: { 'turn-on-time': '按期转正', 'turn-later': '延期转正' } },
  others: {
    selectitem: [{ id: 'probation-met', objname: '符合岗位要求', typeid: 'uf_humres_eva.evasults1' }],
    uf_humres_eva: [{ reqman, evasults1: 'probation-met' }],
    uf_360become_assess: [{ reqman, hravg: 88.5, hrexplain }],
    uf_len_feedback: [
      { reqman, nodeid: '8a8acea862c977d80162c99c05f00054', total: 60 },
      { reqman, nodeid: 'graded', total: 92 },
    ],
  },
}
