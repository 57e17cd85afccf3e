import type { Sample } from '@gateway/sample'
import { adviceNames, scoredOptions, teamOptions } from '../shared/partnerScores.server'

export const sample: Sample = {
  main: { asesscore: 100, reason: '客户申请开展涂装一体化业务' },
  tables: { uf_custmbusi: [{}] },
  layouts: { '8a8ad094505f277a01505f419097032f': { main: { asesscore: '', asesadvice: '' } } },
  choices: { asesadvice: adviceNames },
  others: {
    selectitem: scoredOptions('uf_custmbusi', [10, 7, 3], {
      populationopt: ['100万以上', '50万至100万', '不足50万'],
      brandopt: ['专营恒澜达', '主营恒澜达', '多品牌经营'],
      coopyearsopt: ['5年以上', '2至5年', '不足2年'],
      lastsalesopt: ['300万元以上', '100万至300万元', '不足100万元'],
      channelopt: ['零售、家装和工程', '零售和家装', '仅零售'],
      storenumopt: ['3家以上', '2家', '1家'],
      coloreqopt: ['自动调色机', '手动调色机', '没有'],
      ...teamOptions,
      projdesireopt: ['强烈', '一般', '观望'],
    }),
  },
}
