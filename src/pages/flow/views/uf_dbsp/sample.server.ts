import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '年度包装桶采购定标', reason: '三家投标单位中常州立新包装制品有限公司综合评分最高，建议中标。' },
}
