import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    reqrates: 'quarter',
    orfactoryid: 'plant-1010',
    orfactory: '华东涂料工厂',
    newfactoryid: 'plant-1030',
    newfactory: '华中涂料工厂',
    reqmark: '该批原料改由华中工厂收货，价格不变',
  },
  choices: {
    reqrates: { quarter: '内墙乳胶漆主要原料季度比价' },
    orfactoryid: { 'plant-1010': '1010' },
    newfactoryid: { 'plant-1030': '1030' },
  },
}
