import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { traindate: inDays(14), trainname: '艺术漆新品销售培训', reason: '新品下季度上市，门店导购需提前掌握卖点' },
}
