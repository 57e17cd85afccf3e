import { fixed, minus, num, onRefusalOnly, plus } from '@/flow'
import type { Detail, Page } from './fields'

/** Spreads the relief over the dealer's open orders, the oldest first. */
export async function querycurrentinterest({ formData: { distrcode, distrdept, subinterest }, find }: Page) {
  const entries = []
  let remaining = subinterest
  for (const { orderno, interest } of await find.openOrders(distrcode, distrdept)) {
    const isLast = !(num(remaining) > num(interest))
    entries.push({ orderno, interest, adjustinterest: fixed(isLast ? remaining : interest, 2) })
    if (isLast) break
    remaining = minus(remaining, interest)
  }
  return entries
}

/** Whether the dealer's open interest carries the relief; the approver is told when it does not. */
export async function subinterestOverAllInterest({ formData: { distrcode, distrdept, subinterest }, value, toast }: Page) {
  const open = await onRefusalOnly(value.openInterest(distrcode, distrdept), '')
  if (!open) return true
  if (!num(open)) toast('减免利息金额为0，不需要减免')
  else if (num(open) < num(subinterest))
    toast(`减免利息金额:${subinterest}, 当前授信利息总额度:${open}，减免利息金额大于当前授信利息总额度!`)
  else return true
  return false
}

/** One row for each order takes the place of those that were there; their spans follow by `setmxtime`. */
export async function makeDetails(page: Page) {
  await subinterestOverAllInterest(page)
  const entries = await querycurrentinterest(page)
  const rows = entries.map(entry => ({ flowno: entry.orderno, currentinterest: entry.interest, changeinterest: entry.adjustinterest }))
  page.setRows('uf_creditdetail', rows, 'delete')
  page.formData.globalvar = rows.length
}

/** The days of overdue interest that a row's part covers, backwards from where earlier reliefs of its order began. */
export async function setmxtime({ opening, find }: Page, row: Detail) {
  const part = num(row.changeinterest)
  if (opening || !(part > 0)) return
  const days = await onRefusalOnly(find.overdueDays(row.flowno), [])
  if (days[0]) row.mxendtime = days[0].day
  let covered = '0'
  for (const { day, interest } of days) {
    covered = fixed(plus(covered, interest), 2)
    if (num(covered) < part) continue
    row.mxstarttime = day
    covered = '0'
  }
}

export async function countTotalInterest({ formData, value }: Page) {
  const { distrname, distrdept, applydate } = formData
  const posted = await onRefusalOnly(value.interestSince(distrname, distrdept, applydate), undefined)
  if (posted !== undefined) formData.interestamount = plus(posted)
}
