import { fixed, isYes, minus, num, plus, sum, times } from '@/flow'
import type { Line, Page } from './fields'
import { withFactor } from './fields'

const isFinished = (row: Line) => row.wllx === '成品'

/** The colour's price and the base paint's. Both give 0 for a row that names nothing, and nothing where the server knows no price. */
async function gettsj({ find }: Page, { colorid }: Line) {
  const [found] = colorid ? await find.colourPrice(colorid) : [{ price: '' }]
  return found && plus(found.price)
}
async function getjqj({ find }: Page, { storeid }: Line) {
  const [found] = storeid ? await find.basePrice(storeid) : [{ baseprice: '' }]
  return found && plus(found.baseprice)
}

export function lockFinishedGoods({ rows, edit }: Page) {
  for (const row of rows('uf_buydetail')) edit(['jglx', 'unitprice2'], !isFinished(row), row)
}

/** Expired goods are sold at the request's rate for them. The row keeps its own, which holds again when they turn out not to be expired. */
const rateOf = ({ formData }: Page, row: Line) => (isYes(row.isoutdate) ? formData.gqzkl : row.zkl)
export function showOwnRates({ rows, show }: Page) {
  for (const row of rows('uf_buydetail')) show('zkl', !isYes(row.isoutdate), row)
}

/**
 * Today's prices of colour and base paint. One that is not found shows as it was, unless it is that of a former round. While a look-up
 * fails, every row keeps its price and the request stays.
 */
export async function lookUpPrices(page: Page) {
  const { rows, returned } = page
  const priced = await Promise.all(
    rows('uf_buydetail').map(async row => ({ row, colour: await gettsj(page, row), base: await getjqj(page, row) })),
  )
  for (const { row, colour, base } of priced) {
    row.tsprice = colour ?? (returned ? '' : row.tsprice)
    row.jqj = base ?? (returned ? '' : row.jqj)
    row.tsdj = fixed(times(row.gw, colour), 2)
    row.unitprice2 = plus(row.tsdj, base)
  }
}

/** What the price before factor is multiplied by, and how the formula shows that. */
function factorOf(row: Line, rate: string): [factor: string, formula: string] {
  if (row.jglx !== withFactor) return ['1', ' * 1']
  return isFinished(row) ? [times(1.15, rate), ` * 1.15 *${rate}`] : [times(0.825, rate), ` * 0.75 * 1.1 *${rate}`]
}

/** Prices each row, and totals them. */
export function watchUfBuydetail(page: Page) {
  const { formData, rows } = page
  for (const row of rows('uf_buydetail')) {
    const [factor, formula] = factorOf(row, rateOf(page, row))
    row.zkdj = row.unitprice2 + formula
    row.unitprice = fixed(times(row.unitprice2, factor), 2)
    row.productprice = fixed(times(row.unitprice, row.buynum), 2)
  }
  formData.totalmoney = fixed(sum(rows('uf_buydetail'), 'productprice'), 2)
}

/** A rate of 0 is one that nobody has set: it would give the goods away. */
export function dropEmptyRates({ formData, rows, clear }: Page) {
  for (const row of rows('uf_buydetail')) if (!num(row.zkl)) clear('zkl', row)
  if (!num(formData.gqzkl)) clear('gqzkl')
}

/** A discount that is missing would give the goods away: then, and only then, the approver enters it. */
export function askForDiscount({ formData, rows, edit, require }: Page) {
  const discounted = rows('uf_buydetail').filter(row => row.jglx === withFactor)
  for (const row of rows('uf_buydetail')) require('zkl', discounted.includes(row), row)
  for (const row of discounted) if (!row.zkl) edit('zkl', true, row)
  const hasExpired = discounted.some(row => isYes(row.isoutdate))
  require('gqzkl', hasExpired)
  if (hasExpired && !formData.gqzkl) edit('gqzkl')
}

function faultOf(page: Page, row: Line, n: number) {
  if (row.jglx === withFactor && num(rateOf(page, row)) < 0) return `第${n + 1}行折扣率不能小于0`
  if (!isFinished(row)) return num(row.unitprice2) > 0 ? [] : `第${n + 1}行该产品价格尚未投放，未定价,建议购买别款同类产品`
  // A base price that is no longer found still stands in `jqj`, but is no part of the price.
  return num(row.jqj) > 0 && num(minus(row.unitprice2, row.tsdj)) > 0 ? [] : `第${n + 1}行该产品基漆价格为空`
}

/** Names every row without a price, or with one below nothing. */
export function needPrices(page: Page) {
  const faults = page.rows('uf_buydetail').flatMap((row, n) => faultOf(page, row, n))
  page.refuseIf(faults.length > 0, faults.join('\n'))
}
