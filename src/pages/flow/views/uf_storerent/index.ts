import { first, scoresOf, second, support, third } from './fields'
import { chooseByRank, dosum, firstFun, totalOfChannel, totalOfFirstTable, totalOfThirdTable } from './rules'

/** A node scores in whichever table shows. */
const scoring = (group: 'sq' | 'wd' | 'bz', thirdGroup: 'pro' | 'channel' | 'mini') =>
  ({
    edit: [
      'uf_fundscore',
      ...scoresOf(group, first).map(column => `uf_fundscore.${column}!` as const),
      'uf_fundscore2',
      ...scoresOf(group, second).map(column => `uf_fundscore2.${column}!` as const),
      'uf_fundscore3',
      ...scoresOf(thirdGroup, third).map(column => `uf_fundscore3.${column}!` as const),
    ],
    doAfterGetData: firstFun,
  }) as const
const reading = { doAfterGetData: firstFun }

/** Scores a dealer's store, and grants a share of its rent by the score. */
export default support.workflow('store-rent-support', '门店租金支持申请', {
  '8a8ad094466663f801466adbbe1f0fb1': reading,
  '8a8ad094466663f801466adf9ce81077': scoring('sq', 'pro'),
  '8a8ad094466663f801466ae53363113e': { ...scoring('wd', 'channel'), watchers: { uf_fundscore3: totalOfChannel } },
  '8a8ad09448f76bc801491cddfa260938': {
    ...scoring('bz', 'mini'),
    watchers: {
      'uf_fundscore.bzplacescore': totalOfFirstTable,
      'uf_fundscore.bzmarketscore': totalOfFirstTable,
      'uf_fundscore.bzcityscore': totalOfFirstTable,
      'uf_fundscore.bzstorescore': totalOfFirstTable,
      uf_fundscore3: totalOfThirdTable,
    },
    submitBefore: dosum,
  },
  '8a8ad094466663f801466aeba56911d3': { doAfterGetData: chooseByRank },
  '8a8ad094466663f801466aeee3fa1205': reading,
  '8a8ad0944a8483c5014a89954f442627': reading,
  '8a8ad094549f730f0154b8fb665b65cb': reading,
})
