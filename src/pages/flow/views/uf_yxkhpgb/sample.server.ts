import type { Sample } from '@gateway/sample'
import { briefVisits, gradeNames, visits } from '../shared/dealerAssessments.server'
import { scoreLabels } from './scores'

const productLines = {
  '8a8acee27138b72f017139f917380980': '墙面漆',
  '8a8acee27138b72f017139f917380982': '木器漆',
  '8a8acee27138b72f017139f917380988': '艺术漆',
  '8a8acee27138b72f017139f917380987': '家装专供',
}

export const sample: Sample = {
  main: { jxcpxl: Object.keys(productLines), reason: '当地尚无经销商，客户有意代理装修漆' },
  tables: {
    uf_customerassess_fbzg3: visits,
    uf_customerassess_sqjl3: visits,
    uf_customerassess_dqzj3: visits,
    uf_customerassess_syb3: visits,
    uf_levelassess: [Object.fromEntries(scoreLabels().map(([column], n) => [column, 15 + (n % 4)]))],
  },
  refused: { '8a8acee27f53b720017f6db266be70e0': { tables: { uf_customerassess_sqjl3: briefVisits } } },
  choices: { jxcpxl: productLines, bzpj: gradeNames },
}
