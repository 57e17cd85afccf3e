import { num, plus, times, whole } from '@/flow'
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

function storeScore({ formData, rows }: Page) {
  const score =
    formData.applydate > '2016-01-01' && formData.cityrank === secondTableRank
      ? plus(...scoresOf('bz', secondCriteria).map(column => rows('uf_fundscore2')[0]?.[column]))
      : (rows('uf_fundscore')[0]?.bztotalscore ?? '')
  // The stores of this department may have been scored in the third table alone, and would get nothing.
  return !num(score) && formData.applydep === thirdTableDepartment ? rows('uf_fundscore3')[0]?.minitotalscore : score
}

/** The support is so many percent of the rent as the store has points. */
export function dosum(page: Page) {
  page.formData.realitymoney = times(page.formData.rentamount, storeScore(page), '0.01')
}
