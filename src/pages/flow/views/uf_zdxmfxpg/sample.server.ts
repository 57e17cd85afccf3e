import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    zcdept: 'legal',
    xmbjzk: '成都工厂拟新建一条年产五万吨的水性涂料生产线，明年三季度投产。',
    jxfxby: '投资较大，且涉及环评和用地审批，需在立项前评估合规与市场风险。',
    xwpgsj: inDays(7),
    xwcj: inDays(35),
  },
  layouts: { '8a8acee27476f86501747716baac409d': { main: { sfcxpg: '' } } },
  choices: { zcdept: { legal: '审计法务部', treasury: '资金管理部', purchasing: '采购部' } },
}
