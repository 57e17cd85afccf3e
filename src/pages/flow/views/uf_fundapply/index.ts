import { firstCriteria, fundApplication, scoresOf, secondCriteria, thirdCriteria } from './fields'
import { chooseByRank, dosum, firstFun, needSupport, totalOfChannel, totalOfFirstTable, totalOfThirdTable } from './rules'

/** A node scores in whichever table shows. */
const scoring = (group: 'sq' | 'wd' | 'bz', thirdGroup: 'pro' | 'channel' | 'mini') =>
  ({
    edit: [
      'uf_fundscore',
      ...scoresOf(group, firstCriteria).map(column => `uf_fundscore.${column}!` as const),
      'uf_fundscore2',
      ...scoresOf(group, secondCriteria).map(column => `uf_fundscore2.${column}!` as const),
      'uf_fundscore3',
      ...scoresOf(thirdGroup, thirdCriteria).map(column => `uf_fundscore3.${column}!` as const),
    ],
    doAfterGetData: firstFun,
  }) as const
const reading = { doAfterGetData: firstFun }

/** Asks for funds. For a dealer's store they are a share of its rent, which follows from the store's score. */
export default fundApplication
  .workflow('8a8ad0a03a9be419013aab97d6282558', '资金申请', {
    any: { show: ['applydep', 'applydate', 'amount', 'usedate'] },
  })
  // That the rent support is stored in this table is not confirmed: only the names of its score tables say so.
  .workflow('store-rent-support', '门店租金支持申请', {
    '*': { hide: ['amount', 'usedate'] },
    '8a8ad094466663f801466adbbe1f0fb1': reading,
    '8a8ad094466663f801466adf9ce81077': scoring('sq', 'pro'),
    '8a8ad094466663f801466ae53363113e': { ...scoring('wd', 'channel'), watchers: { uf_fundscore3: totalOfChannel } },
    // The last scoring, from which the amount follows.
    '8a8ad09448f76bc801491cddfa260938': {
      ...scoring('bz', 'mini'),
      doAfterGetData: [firstFun, dosum],
      watchers: {
        'uf_fundscore.bzplacescore': totalOfFirstTable,
        'uf_fundscore.bzmarketscore': totalOfFirstTable,
        'uf_fundscore.bzcityscore': totalOfFirstTable,
        'uf_fundscore.bzstorescore': totalOfFirstTable,
        uf_fundscore: dosum,
        uf_fundscore2: dosum,
        uf_fundscore3: [totalOfThirdTable, dosum],
      },
      submitBefore: needSupport,
    },
    '8a8ad094466663f801466aeba56911d3': { doAfterGetData: chooseByRank },
    '8a8ad094466663f801466aeee3fa1205': reading,
    '8a8ad0944a8483c5014a89954f442627': reading,
    '8a8ad094549f730f0154b8fb665b65cb': reading,
  })
