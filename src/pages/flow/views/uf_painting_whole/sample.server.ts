import type { Sample } from '@gateway/sample'
import { adviceNames, scoredOptions, teamOptions } from '../shared/partnerScores.server'

export const sample: Sample = {
  main: { score: 96, reason: '客户申请开展整体涂装业务' },
  tables: { uf_painting_analyze: [{}] },
  layouts: { '8a8ad09456ef80050157ada637e22c90': { main: { score: '', advice: '' } } },
  choices: { advice: adviceNames },
  others: {
    selectitem: scoredOptions('uf_painting_analyze', [16, 12, 6], {
      monthnum: ['20单以上', '10至20单', '不足10单'],
      completenum: ['200户以上', '100至200户', '不足100户'],
      exhibitioncon: ['有独立展厅', '店内有展区', '没有展厅'],
      ...teamOptions,
      desireopt: ['强烈', '一般', '观望'],
    }),
  },
}
