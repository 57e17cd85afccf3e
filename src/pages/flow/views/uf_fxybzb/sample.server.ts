import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    fxms: '丙烯酸乳液七成来自同一家供应商，其停产检修将影响旺季供货。',
    ydcs: '引入第二供应商，安全库存提高到20天。',
    reason: '本月风险排查结果上报',
  },
}
