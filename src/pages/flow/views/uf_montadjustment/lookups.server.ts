import { rows } from '@gateway/lookup'

export const annualBudget = (item: string, province: string) =>
  rows('totaolamount')`from v_ndys_zzbb where secondmemu = ${item} and province = ${province}`

export const appliedInMonth = (month: string, item: string, region: string) => rows('round(sum(applyamount), 4) as applyamount')`
  from v_monthbudgetcostapply where applydate = ${month} and budgetitem = ${item} and region = ${region}`
