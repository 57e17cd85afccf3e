import { update, updateOnce } from '@gateway/lookup'

/* The live budget is this year's rows without a version. */

/** The annual total and January to December; an empty one is stored as no value. */
const totalAndMonths = (amounts: string[]) => Array.from({ length: 13 }, (_, n) => amounts[n] || null)

export const setDepartmentBudget = (department: string, item: string, ...amounts: string[]) => update`
  update uf_yearmanagefee_1_data
  set (totaolamount, jan, feb, three, april, may, june, july, aug, sep, oct, nov, dece) = ${totalAndMonths(amounts)}
  where department = ${department} and secondmemu = ${item} and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`

export const setSharedBudget = (department: string, item: string, ...amounts: string[]) => update`
  update UF_YEARMANAGEFEE_2_DATA
  set (totaolamount, jan, feb, three, april, may, june, july, aug, sep, oct, nov, dece) = ${totalAndMonths(amounts)}
  where department = ${department} and secondmemu = ${item} and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`

/** `groupover` is added to what the province has. */
export const setProvinceBudget = (province: string, item: string, groupover: string, ...amounts: string[]) => updateOnce`
  update uf_yearprovince_data
  set (totaolamount, jan, feb, three, april, may, june, july, aug, sep, oct, nov, dece) = ${totalAndMonths(amounts)},
    groupover = coalesce(groupover, 0) + ${groupover || 0}
  where province = ${province} and secondmemu = ${item} and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`
