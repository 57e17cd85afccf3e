import { fixed, minus, neededOnceReturned, num, plus, sum, times } from '@/flow'
import type { Amount, DivisionRow, Page } from './fields'
import type { Step } from './node'
import { isDecided } from './steps'
import { levelRatioDivision, perRowDivisions, projectQuantities } from './settings'

/* What is creditable: a quantity × the division's conversion ratio × the ratio of the dealer's rating. A missing ratio is 0. */

interface Manner {
  /** The amount that the node decides. */
  decides: Amount
  /** A row that applies for nothing is approved at 0, not left empty. */
  emptyAsZero?: true
  /** Only a ratio for this very quantity counts, not that of its band. */
  exactQuantity?: true
}

const table = 'uf_sxxmzmxlszx'
const isPerRow = ({ formData }: Page) => perRowDivisions.includes(formData.distrdept)
const ratingRatio = ({ formData, value }: Page) => value.ratingRatio(formData.distrdept, formData.xypj || '其余')
const levelRatio = ({ formData, value }: Page) => value.ratioOfLevel(formData.distrdept, formData.custlevel)

/** The rows start from what was applied for. Only the dealer's own division decides on its row; after a return the others follow anew. */
function prepareRows(page: Page, { decides, emptyAsZero }: Manner) {
  const { formData, originalFormData, rows, edit, clear, returned } = page
  const lines = rows(table)
  if (!lines.length && returned) clear(['ksxzje', 'spsxedhj', 'cgjyzyez'])
  if (!lines.length) return
  const own = lines.findLast(({ dept }) => dept === formData.distrdept)
  const others = lines.filter(({ dept }) => dept !== formData.distrdept)
  for (const row of others) edit('spsxed', false, row)
  const startAnew = (rows: DivisionRow[]) => {
    for (const row of rows) row.spsxed = row.sqsxze || (emptyAsZero ? '0' : '')
  }
  const corrected = returned ? others : []

  if (decides === 'ratifycreditamount') {
    // The division approves no 0: computers store it until somebody has decided.
    startAnew(lines.some(({ spsxed }) => num(spsxed)) ? corrected : lines)
    if (own) formData.ratifycreditamount = fixed(own.spsxed, 2)
  } else if (decides === 'suggcreditamount') {
    // So a 0 is what accounting has suggested. Any other amount is the division's, until accounting has suggested one.
    const isSuggestion = !!own?.spsxed && !num(own.spsxed)
    startAnew(lines.some(({ spsxed }) => spsxed) ? corrected : lines)
    // Where a row was emptied, the amount of the division stands.
    if (own && !num(originalFormData.suggcreditamount) && (own.spsxed || !returned))
      formData[isSuggestion ? 'suggcreditamount' : 'ratifycreditamount'] = fixed(own.spsxed, 2)
  } else startAnew(lines.some(({ spsxed }) => spsxed) ? others : lines)

  // Applied for anew, a row may be approved higher than before.
  const isAnew = returned && decides === 'ratifycreditamount'
  formData.spsed = lines.map(({ spsxed, sqsxze }) => (isAnew && num(sqsxze) > num(spsxed) ? sqsxze : spsxed))
  formData.spsxedhj = fixed(sum(lines, 'spsxed'), 2)
}

function conversionRatio(page: Page, quantity: string, { exactQuantity }: Manner) {
  const { formData, value } = page
  if (formData.distrdept === levelRatioDivision) return levelRatio(page)
  return value[exactQuantity ? 'ratioOfQuantity' : 'ratioOfBand'](formData.distrdept, num(quantity))
}

/** The totals of the rows, and what remains creditable: in the whole or, in some divisions, of each row. */
function addUp(page: Page) {
  const { formData, rows } = page
  formData.spsxedhj = fixed(sum(rows(table), 'spsxed'), 2)
  if (!isPerRow(page)) formData.cgjyzyez = fixed(minus(formData.ksxzje, formData.spsxedhj), 2)
  else for (const row of rows(table)) row.cgjyed = fixed(minus(row.ksxje, row.spsxed), 2)
}

async function workOutCreditable(page: Page, manner: Manner) {
  const { formData, clear, returned } = page
  const lines = page.rows(table)
  if (!lines.length) return
  const rating = await ratingRatio(page)
  const creditable = async (quantity: string) => times(quantity, await conversionRatio(page, quantity, manner), rating)
  if (isPerRow(page)) {
    const amounts = await Promise.all(lines.map(row => creditable(row.contractity)))
    for (const [n, row] of lines.entries()) row.ksxje = amounts[n]!
    if (returned) clear(['ksxzje', 'cgjyzyez'])
  } else {
    formData.ksxzje = await creditable(formData.depththj)
    if (returned) for (const row of lines) clear(['ksxje', 'cgjyed'], row)
  }
  addUp(page)
}

/**
 * What an earlier node approved for the dealer's own division is what this one starts from, and its amount follows that row.
 * What accounting or the last node has decided before stands when it is opened again.
 */
const takeOwnRow =
  (decides: Amount) =>
  (page: Page, { dept, spsxed }: DivisionRow) => {
    const { formData, opening } = page
    if (dept !== formData.distrdept || (opening && decides !== 'ratifycreditamount' && isDecided(page, decides))) return
    // An emptied row authorises nothing. It approves and suggests no amount, not one of 0.
    formData[decides] = spsxed || (decides === 'authcreditamount' ? '0' : '')
  }

/** What the division approves stands in its row, too, where the next node finds it. */
function noteApproved({ formData, rows, opening }: Page) {
  if (!opening) for (const row of rows(table)) if (row.dept === formData.distrdept) row.spsxed = formData.ratifycreditamount
}

/** What the dealer applies for, less the line before. */
function adjust({ formData }: Page) {
  formData.modifcreditamount = fixed(minus(formData.applycreditamount, formData.lastcreditamount), 2)
}

/** The rows of all divisions that the dealer buys from. Only his own division's can be changed. */
export const divisionRows = (manner: Manner): Step => ({
  show: [table, 'depththj', 'ksxzje', 'spsxedhj', 'cgjyzyez'],
  edit: ['uf_sxxmzmxlszx.spsxed'],
  watchers: {
    'uf_sxxmzmxlszx.spsxed': [takeOwnRow(manner.decides), addUp],
    applycreditamount: adjust,
    ...(manner.decides === 'ratifycreditamount' && { ratifycreditamount: noteApproved }),
  },
  prepare: [page => prepareRows(page, manner)],
  load: [page => neededOnceReturned(page, workOutCreditable(page, manner))],
})

function watchUfSxxmzmxlszx({ formData, rows }: Page) {
  if (rows(table).length) formData.depththj = sum(rows(table), 'contractity')
}
export const totalQuantity: Step = { prepare: [watchUfSxxmzmxlszx], watchers: { uf_sxxmzmxlszx: watchUfSxxmzmxlszx } }

function watchApplycreditamount(page: Page) {
  const { formData, rows, opening } = page
  const lines = rows(table)
  if (opening || !lines.length) return
  addUp(page)
  // These divisions then keep the last row's amount here, not the total.
  if (isPerRow(page)) formData.spsxedhj = plus(lines.at(-1)!.spsxed)
}
export const appliedAmount: Step = { edit: ['applycreditamount'], watchers: { applycreditamount: [adjust, watchApplycreditamount] } }

const findCreditProportion = async (page: Page) => ({ fhzsl: await levelRatio(page), xypjbl: await ratingRatio(page) })

/** The quantity is the request's, so every project gets the same. */
async function workOutProjects(page: Page) {
  const { formData, rows, clear, returned } = page
  const quantity = projectQuantities[formData.distrdept]
  if (!quantity) {
    // These were worked out for another division, before the request was corrected.
    for (const row of rows('uf_creditprojectdetails')) if (returned && row.ksxje) clear(['ksxje', 'jycredited'], row)
    return
  }
  const ratios = await neededOnceReturned(page, findCreditProportion(page))
  for (const row of rows('uf_creditprojectdetails')) {
    if (ratios) row.ksxje = fixed(times(formData[quantity], ratios.fhzsl, ratios.xypjbl), 2)
    row.jycredited = row.sqcredited
  }
}
export const projects: Step = { show: ['sumwfhl', 'undeliveredvolume', 'uf_creditprojectdetails'], load: [workOutProjects] }
