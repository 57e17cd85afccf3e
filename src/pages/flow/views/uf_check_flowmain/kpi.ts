import { minus, num, onAnyFailure, onRefusalOnly, plus } from '@/flow'
import type { Page } from './fields'

/** The types of person whose raters must give a remark; for the first it is tested again on submitting. */
const remarkTested = '8a8acea864631056016469422acb29e4'
const remarkRequired = [remarkTested, '8a8ad0de646394d60164a65245ce2b85']

/** Loads the KPI rows and the totals. A rater gets his own rows open, and the score field of no other. */
export const getDataHtml = (mode?: 'rater') => async (page: Page) => {
  const { formData, find, userInfo } = page
  const [main] = await onAnyFailure(find.totals(), [])
  // Without his rows a rater would submit unrated.
  const records = await (mode ? find.kpiRecords() : onAnyFailure(find.kpiRecords(), []))
  const planned = (mode ? await find.checkPlan() : []).map(({ checkindex }) => checkindex).filter(Boolean)

  const forHr = (value: string) => (num(main?.hrsubmit) === 1 ? value : '')
  page.setRows(
    'resultList_2',
    records.map(record => ({
      ...record,
      hrcheck: num(record.hrcheck) ? record.hrcheck : forHr(record.othercheck),
      hrremark: record.hrremark || forHr(record.remark1),
    })),
  )
  if (main) {
    const { totalnum, checknum, selfnum, addnum } = main
    page.fill({ finaltotalnum: totalnum, otherchecktotal: checknum, hrtotalnum: minus(totalnum, addnum), selfnum })
  }
  if (!mode) return

  const rows = page.rows('resultList_2')
  const own = rows.filter(row => row.checkman === userInfo.id && planned.includes(row.checkindex))
  for (const row of rows) page.show('othercheck', own.includes(row), row)
  for (const row of own) {
    page.edit(['othercheck', 'remark1'], true, row)
    page.require('othercheck', true, row)
    page.require('remark1', remarkRequired.includes(main?.bprrylx ?? formData.bprrylx), row)
  }
  formData.ownRows = own.map(({ id }) => id)
}

export async function getComscore({ formData, find, show }: Page) {
  const [given] = await onAnyFailure(find.companyScore(), [])
  if (!given) return
  show('companyscore', false)
  formData.companyscore = given.comscore
}

const filed = (value: string) => (value === 'undefined' ? '' : value)

/** Takes over the scores that raters filed for the month, of each item the latest. */
export const anotherFun =
  (write: 'takeOver' | 'takeOverUnchecked') =>
  async ({ formData, returned, userInfo, find, update, toast }: Page) => {
    const { yearmonth, reqman } = formData
    const checkIns = await find.checkIns(yearmonth, reqman)
    // After a return the month may have been corrected. A record that holds what was filed for another is perhaps of that, or his own.
    const isDoubtful = returned && write === 'takeOver'
    const ofOthers = isDoubtful ? await onRefusalOnly(find.filedForOthers(yearmonth, reqman, userInfo.id), []) : []
    const isFiled = ({ checkindex, othercheck }: (typeof ofOthers)[0]) =>
      checkIns.some(checkIn => checkIn.checkindex === checkindex && checkIn.othercheck === othercheck)
    if (!ofOthers.every(isFiled)) toast('流程曾被退回，考核月份可能已更正，请核对评分')
    for (const item of new Set(checkIns.map(({ checkindex }) => filed(checkindex)).filter(Boolean))) {
      const ofItem = checkIns.filter(({ checkindex }) => checkindex === item)
      const [scores, remarks] = [ofItem.map(({ othercheck }) => filed(othercheck)), ofItem.map(({ remark }) => filed(remark))]
      await update[write](item, scores.at(-1)!, remarks.at(-1)!, scores, remarks)
    }
  }

type Step = (page: Page) => Promise<void>

/**
 * Shows what the writes leave behind, also when one fails; the failure still holds up a submission.
 * Nothing is written for somebody who only reads the request.
 */
export const writeThenShow = (writes: Step[], shows: Step[]) => async (page: Page) => {
  try {
    if (await page.waits()) for (const write of writes) await write(page)
  } finally {
    for (const show of shows) await show(page)
  }
}

export async function storeTotals({ formData, find, update }: Page) {
  const [sums] = await find.sums()
  if (sums) await update.setTotals(plus(sums.finalnum, formData.addnum), plus(sums.othercheck))
}

export async function storeTotal({ formData, find, update }: Page) {
  const [sums] = await find.sums()
  if (sums) await update.setTotal(plus(sums.finalnum, formData.addnum))
}

export async function checkRatings({ formData, rows, refuseIf, confirm }: Page) {
  for (const [n, row] of rows('resultList_2').entries()) {
    if (!formData.ownRows?.includes(row.id)) continue
    const where = `第${n + 1}行${row.checkmanname}`
    refuseIf(formData.bprrylx === remarkTested && !row.remark1, `${where}未输入评分说明`)
    if (num(row.othercheck) <= 0) await confirm(`${where}评分存在<=0的值，确定是否进行提交？`)
  }
}

/** Only the user's own rows are written, and the server adds up: other raters may have stored theirs meanwhile. */
export async function storeRatings({ formData, rows, update, userInfo }: Page) {
  await update.setExtraPoints(formData.addnum)
  const all = rows('resultList_2')
  for (const { id, othercheck, finalnum, remark1 } of all)
    if (formData.ownRows?.includes(id)) await update.rate(id, userInfo.id, othercheck, finalnum, remark1)
  if (all.length) await update.addUp()
}
