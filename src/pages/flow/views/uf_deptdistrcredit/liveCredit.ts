import { fixed, plus } from '@/flow'
import { creditTypes, saleTypes } from '../shared/creditSales'
import type { LiveCredit, Page } from './fields'

/** Fails when the server does: a total without these lines would be wrong, and is saved. */
export async function findCreditAmount({ formData: { distrname, distrdept }, find, value }: Page): Promise<LiveCredit> {
  const accounts = await find.liveAccounts(distrname, distrdept)
  const formal = async (saleType: string) =>
    plus(...(await Promise.all(accounts.map(({ requestid }) => value.formalLine(requestid, saleType)))))
  return {
    lineofxycredit: fixed(await formal(saleTypes.unsecured), 2),
    lineofdycredit: fixed(await formal(saleTypes.secured), 2),
    creditline: fixed(await value.temporaryLine(distrname, distrdept), 2),
  }
}

/** The new line takes the place of the one of its kind; the others stay. */
export function totalWith(amount: string, { formData }: Page, { lineofxycredit, lineofdycredit, creditline }: LiveCredit) {
  if (formData.credittype !== creditTypes.formal) return plus(amount, lineofxycredit, lineofdycredit)
  if (formData.sellcredittype === saleTypes.unsecured) return plus(amount, lineofdycredit, creditline)
  if (formData.sellcredittype === saleTypes.secured) return plus(amount, lineofxycredit, creditline)
  return plus(amount)
}
