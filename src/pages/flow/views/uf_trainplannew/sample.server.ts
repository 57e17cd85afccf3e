import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { trainname: '艺术漆新品销售培训', reason: '新品下季度上市，门店导购需提前掌握卖点' } }
