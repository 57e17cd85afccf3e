import { given, num, plus, times, whole } from '@/flow'
import { firstCriteria, type Page, scoresOf, secondCriteria, thirdCriteria } from './fields'

export const thirdTableDepartment = '8a8ad0de683181f201684b0ab0681767'
export const secondTableRank = '8a8ad094525e958201526c523af70c30'

export function chooseByRank({ formData, show }: Page) {
  show(formData.cityrank === secondTableRank ? ['uf_fundscore', 'wpbz'] : ['uf_fundscore2', 'xcwpbz'], false)
}

/** Leaves one score table in sight: the department decides before the city's rank. */
export function firstFun(page: Page) {
  if (page.formData.applydep === thirdTableDepartment) return page.show(['uf_fundscore', 'wpbz', 'uf_fundscore2', 'xcwpbz'], false)
  page.show(['uf_fundscore3', 'jywpbz'], false)
  chooseByRank(page)
}

/** The total after each row, in which a score that is not positive counts as it did above. */
function runningTotals<C extends string>(rows: Record<NoInfer<C>, string>[], columns: C[]) {
  const points = new Map<C, number>()
  return rows.map(row => {
    for (const column of columns) if (num(row[column]) > 0) points.set(column, whole(row[column]))
    return plus(...points.values())
  })
}

export function totalOfChannel(page: Page) {
  const rows = page.rows('uf_fundscore3')
  for (const [n, total] of runningTotals(rows, scoresOf('channel', thirdCriteria)).entries()) rows[n]!.channeltotalscore = total
}

export function totalOfThirdTable(page: Page) {
  const rows = page.rows('uf_fundscore3')
  if (rows[0]) rows[0].minitotalscore = runningTotals(rows, scoresOf('mini', thirdCriteria)).at(-1)!
}

/** The amount rests on this total, so it follows the scores. */
export function totalOfFirstTable(_: Page, row: Record<`bz${(typeof firstCriteria)[number] | 'total'}score`, string>) {
  row.bztotalscore = plus(...scoresOf('bz', firstCriteria).map(column => row[column]))
}

/** The totals of each row of the table that decides; a store is scored in one. */
function storeScores({ formData, rows }: Page): string[] {
  const third = rows('uf_fundscore3').map(row => runningTotals([row], scoresOf('mini', thirdCriteria))[0]!)
  // What the other tables hold then is left from before the request was corrected.
  if (formData.applydep === thirdTableDepartment && third.some(num)) return third
  if (formData.applydate > '2016-01-01' && formData.cityrank === secondTableRank)
    return rows('uf_fundscore2').map(row => plus(...scoresOf('bz', secondCriteria).map(column => row[column])))
  return rows('uf_fundscore').map(({ bztotalscore }) => bztotalscore)
}

/** The support is so many percent of the rent as the store has points. It hangs on no order of rows: the server promises none. */
export function dosum(page: Page) {
  // A row without points was added and left, and decides nothing.
  const [score = '', ...others] = storeScores(page).filter(num)
  const isClear = others.every(other => num(other) === num(score))
  page.formData.realitymoney = isClear ? times(page.formData.rentamount, score, '0.01') : ''
}

export const needSupport = given('realitymoney', '评分有多行且总分不一致，无法计算支持金额，请核对评分')
