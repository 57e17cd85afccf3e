import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { rzshijian: inDays(-60), xyxshijian: inDays(-14), jljystcr: '每月通话1000分钟，流量40GB', lqsjhm: '' },
  choices: { jljystc: { 'plan-129': '129元套餐', 'plan-199': '199元套餐' } },
}
