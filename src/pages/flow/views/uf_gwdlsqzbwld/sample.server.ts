import { inDays, type Sample } from '@gateway/sample'

const approvals = { 'acting-agreed': '同意', 'acting-refused': '不同意' }
const start = inDays(20)

export const sample: Sample = {
  main: {
    reason: '省区经理岗位空缺，申请代理',
    nowgwzj: 'M3',
    educate2: 15,
    age: 10,
    experience: 22,
    innerexperience: 20,
    jxzx: 25,
    totalgrades: '92',
    passornot: '是',
    pjdf: 77,
    sfhe: '是',
    suggest3: '熟悉区域市场，可以胜任',
    suggest4: '同意代理，半年后复评',
    suggest7: '同意',
    suggest6: '同意',
    dgdate2: start,
    dgdate3: start,
    dgdate4: start,
    finaldgdate: start,
  },
  layouts: {
    '8a8acee27b33d562017b33f08e881d91': { main: { totalgrades: '', passornot: '', sfhe: '' } },
    '8a8acee27bc33f8b017bc34b385203e3': { main: { nowgwzj: 'M6', sqgwzj: 'grade-M7', pjdf: 86 } },
    '8a8acee27bc33f8b017bc34faa5e06c9': { main: { nowgwzj: 'M9', sqgwzj: 'grade-M10', pjdf: 91 } },
  },
  choices: {
    sqgwzj: { 'grade-M4': 'M4', 'grade-M7': 'M7', 'grade-M10': 'M10' },
    vote: { 'vote-passed': '通过', 'vote-failed': '不通过' },
    dlgwzjsjsp: approvals,
    dlgwszbmfzrsp: approvals,
    xtzxfzrpj: approvals,
    dszsp: approvals,
  },
}
