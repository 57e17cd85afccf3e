import { inDays, type Sample } from '@gateway/sample'
import { projects } from '../shared/research.server'

export const sample: Sample = {
  main: { remark: '人工老化试验需提前预约设备' },
  tables: {
    uf_projectplansub: [
      { planstartdate: inDays(3), planenddate: inDays(30), planwork: '筛选乳液与助剂，完成小试配方' },
      { planstartdate: inDays(31), planenddate: inDays(75), planwork: '中试放大，送检耐候性能' },
    ],
  },
  choices: { projectname: projects, 'uf_projectplansub.state': { 'plan-not-begun': '未开始' } },
}
