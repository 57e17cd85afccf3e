import { fixed, minus, num, onAnyFailure, onRefusalOnly, plus } from '@/flow'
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

/** The days of overdue interest that a row's part covers, backwards from where earlier reliefs of its order began. */
async function spanOf({ find }: Page, { flowno, changeinterest }: Pick<Detail, 'flowno' | 'changeinterest'>) {
  const span: Partial<Pick<Detail, 'mxstarttime' | 'mxendtime'>> = {}
  const part = num(changeinterest)
  let covered = '0'
  for (const { day, interest } of part > 0 ? await find.overdueDays(flowno) : []) {
    span.mxendtime ??= day
    covered = fixed(plus(covered, interest), 2)
    if (num(covered) < part) continue
    span.mxstarttime = day
    covered = '0'
  }
  return span
}

/** One row for each order takes the place of those that were there, but none without its span: its days could be relieved again. */
export async function makeDetails(page: Page) {
  await subinterestOverAllInterest(page)
  const entries = await querycurrentinterest(page)
  const parts = entries.map(entry => ({ flowno: entry.orderno, currentinterest: entry.interest, changeinterest: entry.adjustinterest }))
  const rows = await Promise.all(parts.map(async row => ({ ...row, ...(await spanOf(page, row)) })))
  page.setRows('uf_creditdetail', rows, 'delete')
  page.formData.globalvar = rows.length
}

/** The span follows the part, and goes with it: no day stands as relieved for nothing. Nothing is submitted while the server does not tell it. */
export async function setmxtime(page: Page, row: Detail) {
  if (page.opening) return
  Object.assign(row, { mxstarttime: '', mxendtime: '', ...(await spanOf(page, row)) })
}

export async function countTotalInterest({ formData, value }: Page) {
  const { distrname, distrdept, applydate } = formData
  const posted = await onAnyFailure(value.interestSince(distrname, distrdept, applydate), undefined)
  if (posted !== undefined) formData.interestamount = plus(posted)
}
