import { inDays, type Sample } from '@gateway/sample'
import { beyond, meetings, subjects } from '.'
import { division } from '../shared/customerAccounts.server'

const thisMonth = { area: division, applydate: inDays(0), feekemu: subjects.training }
const budgeting = '8a8ad0a03fa7a5dc013fae11299a0421'

export const sample: Sample = {
  lookupsOnlyFill: { except: [budgeting] },
  main: {
    ...thisMonth,
    allfee: 6800,
    applyprice: 20_000,
    applyedprice: 5200,
    objtitle: '金牌导购',
    objrank: '省区级',
    reason: '新品上市前集中培训各门店导购，并评选季度优秀导购。',
  },
  tables: {
    uf_guidemeet_realitem: [
      { item: '场地与茶歇', amount: 4200 },
      { item: '培训资料与奖品', amount: 2600 },
    ],
  },
  layouts: {
    [budgeting]: { main: { applyprice: '', applyedprice: '', ifbeyondapply: '' } },
    '8a8ad0944645642201464b2ce63c6806': { main: { meettype: meetings.plain, feekemu: subjects.meeting, reason: '各门店导购月度例会。' } },
    '8a8ad0944645642201464b2e9cb46854': { main: { applyprice: 10_000, ifbeyondapply: beyond.yes } },
  },
  // It is only warned of, and goes on.
  refused: { [budgeting]: { main: { allfee: 18_000 }, tables: { uf_guidemeet_realitem: [{ item: '场地与两天食宿', amount: 18_000 }] } } },
  choices: {
    meettype: { [meetings.training]: '导购培训会', [meetings.plain]: '导购例会' },
    feekemu: { [subjects.training]: '培训费', [subjects.meeting]: '会议费' },
  },
  others: {
    requestbase: [{ id: 'earlier-guide-meeting', requestname: '导购会议费用申请', isfinished: 1 }],
    uf_guidemeetting3: [{ id: 'earlier-guide-meeting-record', requestid: 'earlier-guide-meeting', ...thisMonth, allfee: 5200 }],
    uf_monthbudget: [{ id: 'guide-budget-record', requestid: 'guide-budget', budgetorg: division, budgetmonth: inDays(0).slice(0, 7) }],
    uf_cashreimbursement: [{ id: 'guide-budget-training', requestid: 'guide-budget', secondmemu: subjects.training, budgetamount: 20_000 }],
  },
}
