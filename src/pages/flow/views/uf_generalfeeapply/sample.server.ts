import type { Sample } from '@gateway/sample'

const meeting = '8a8ad0a03b2c28a5013b3a8477bd0ba1'
const activity = '8a8ad0a03b2c28a5013b3a84298d0b97'

export const sample: Sample = {
  main: {
    applyamount: 15800,
    eatperson: 40,
    eatstandard: 120,
    rjzsbz: 200,
    totalfoodfee: 4800,
    totalzsfee: 8000,
    rentfee: 3000,
    needtotalmoney: 15800,
    higherlevel: '',
    reason: '召开华东大区经销商新品订货会',
  },
  layouts: { 'read-only': { main: { budgetmemu: activity, applyamount: 6000, activityamount: 6000, reason: '举办油漆工技能比武活动' } } },
  choices: {
    budgetmemu: { [meeting]: '会议费', [activity]: '活动费', office: '办公费' },
    meettype: { dealers: '经销商会议', internal: '内部会议' },
    citylevel: { second: '二线城市', first: '一线城市' },
    needstay: { stay: '是', leave: '否' },
  },
}
