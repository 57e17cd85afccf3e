import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { content: '甲方要求进场产品的合格证注明专供字样，防止串货。', conshow: '工程专供，不得零售' },
  words: { 分厂类型: ['涂料工厂', '砂浆工厂'] },
}
