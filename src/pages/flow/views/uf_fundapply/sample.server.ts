import { inDays, type Sample } from '@gateway/sample'
import { firstCriteria, scoresOf, secondCriteria, thirdCriteria } from './fields'
import { secondTableRank, thirdTableDepartment } from './rules'

/** Every group gives the same points, 85 in all. */
const scored = (groups: string[], criteria: readonly string[], points: number[]) =>
  Object.fromEntries(groups.flatMap(group => scoresOf(group, criteria).map((column, n) => [column, points[n]!])))

export const sample: Sample = {
  main: {
    rentamount: 60000,
    realitymoney: 51000,
    reason: '新店开在建材市场主入口，申请首年租金支持',
    wpbz: '位置30分，市场25分，城市20分，门店25分',
    xcwpbz: '位置40分，城市25分，门店35分',
    jywpbz: '位置30分，面积25分，市场20分，门店25分',
  },
  tables: {
    uf_fundscore: [{ ...scored(['sq', 'wd', 'bz'], firstCriteria, [26, 21, 17, 21]), bztotalscore: 85 }],
    uf_fundscore2: [],
    uf_fundscore3: [],
  },
  layouts: {
    any: {
      main: { amount: 860000, usedate: inDays(7), reason: '成都工厂下月钛白粉及乳液采购用款' },
      tables: { uf_fundscore: [] },
    },
    '8a8ad094466663f801466adf9ce81077': {
      main: { cityrank: secondTableRank },
      tables: { uf_fundscore: [], uf_fundscore2: [scored(['sq', 'wd', 'bz'], secondCriteria, [35, 20, 30])] },
    },
    '8a8ad094466663f801466ae53363113e': {
      main: { applydep: thirdTableDepartment },
      tables: {
        uf_fundscore: [],
        uf_fundscore3: [
          { ...scored(['pro', 'channel', 'mini'], thirdCriteria, [26, 21, 17, 21]), channeltotalscore: 85, minitotalscore: 85 },
        ],
      },
    },
  },
  choices: { cityrank: { 'rank-prefecture': '地级市', [secondTableRank]: '县城' } },
  others: { orgunit: [{ id: thirdTableDepartment, objname: '专项渠道部' }] },
}
