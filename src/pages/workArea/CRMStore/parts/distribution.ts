/**
 * Turns the server's counts by division and by area into shares of one shape, which the chart
 * draws and the list filters by. The caller passes in how a name is shortened, so the same reading
 * serves charts with and without counts in their labels. A list that is missing or null becomes an
 * empty one.
 */
type Amount = { amount: number | string }
type Division = Amount & { divisionName: string; divisionId: string }
export interface DistributionReply {
  lsDivisionList?: Division[] | null
  dkhDivisionList?: Division[] | null
  areaList?: (Amount & { areaName: string; areaCode: string })[] | null
}

/** A slice of the chart, and a filter of the list. */
export interface Share {
  id: string
  name: string
  fullName: string
  amount: number
}
export type Distribution = Record<'groupList' | 'lsDivisionList' | 'dkhDivisionList' | 'regionList', Share[]>

const longestName = 7
export const cutName = (name: string) => (name.length > longestName ? `${name.slice(0, longestName)}...` : name)
export const nameWithCount = (name: string, amount: number) => `${name.slice(0, longestName)}  ${amount}个`

/** Divisions stand in the order of their numbers, those without one last. */
const order = ({ fullName }: Share) => Number(/\d+/.exec(fullName)?.[0] ?? 99_999)

export function readDistribution(reply: DistributionReply, shorten: (name: string, amount: number) => string): Distribution {
  const share = (id: string, fullName: string, amount: number) => ({ id, fullName, amount, name: shorten(fullName, amount) })
  // Numbers are compared as numbers, so a name with 2 comes before one with 10. Amounts may be
  // texts and are converted here.
  const divisions = (rows?: Division[] | null) =>
    (rows ?? []).map(row => share(row.divisionId, row.divisionName, Number(row.amount))).sort((a, b) => order(a) - order(b))
  const lsDivisionList = divisions(reply.lsDivisionList)
  const dkhDivisionList = divisions(reply.dkhDivisionList)
  const regionList = (reply.areaList ?? []).map(row => share(row.areaCode, row.areaName, Number(row.amount)))
  // The group is two sorted lists end to end, not sorted again as a whole; areas keep the server's
  // order.
  return { lsDivisionList, dkhDivisionList, regionList, groupList: [...dkhDivisionList, ...lsDivisionList] }
}

/** The five largest, which alone carry a label. */
export const largest = (shares: Share[]) => shares.toSorted((a, b) => b.amount - a.amount).slice(0, 5)
