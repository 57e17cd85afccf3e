import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    belongmonth: `${inDays(31).slice(0, 7)}-01`,
    workplan: '上旬走访苏南经销商，下旬跟进杭州两个外墙项目',
    reason: '旺季前巡访华东市场',
  },
}
