import { check } from './fields'
import { anotherFun, checkRatings, getComscore, getDataHtml, storeRatings, storeTotal, storeTotals, writeThenShow } from './kpi'

const idColumns = ['resultList_2.checkindex', 'resultList_2.checkman'] as const
const withoutCompanyScore = [...idColumns, 'companyscore'] as const
const reading = { hide: withoutCompanyScore, doAfterGetData: getDataHtml() }

/** One person's KPIs of a month. Their scores are records of their own, which the rules read and write directly. */
export default check
  .workflow('8a8ad0a03dac251a013db0f829c83883', '月度绩效考核')
  .workflow('8a8acee2717d113601718acc18fa71e9', '月度KPI考核')
  .layouts({
    // The raters give their scores.
    '8a8ad0a03dac251a013db0f699543807': {
      hide: withoutCompanyScore,
      edit: ['addnum'],
      doAfterGetData: writeThenShow([anotherFun('takeOver')], [getDataHtml('rater')]),
      submitBefore: [checkRatings, storeRatings],
      writes: ['takeOver', 'setExtraPoints', 'rate', 'addUp'],
    },
    '8a8acee2802163020180262cf35d4e5e': {
      hide: idColumns,
      doAfterGetData: writeThenShow([anotherFun('takeOverUnchecked'), storeTotals], [getDataHtml(), getComscore]),
      submitBefore: storeTotal,
      writes: ['takeOverUnchecked', 'setTotals', 'setTotal'],
    },
    '8a8ad0de678c1f9b0167a06c45a11e69': { hide: idColumns, doAfterGetData: [getDataHtml(), getComscore] },
    '8a8ad0a03dac251a013db0f704a13817': reading,
    '8a8acee26dce1328016dcea6f37e0f1a': reading,
    '8a8acee26dce1328016dcec17f4517bb': reading,
    '8a8ad0a03dac251a013db0f65ad437f7': reading,
  })
