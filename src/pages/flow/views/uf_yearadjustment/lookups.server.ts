import { addTo, update, value } from '@gateway/lookup'
import { amountKeys } from './months'

/* The live budget is this year's rows without a version. */

/** The annual total and January to December; an empty one is no value. */
export type Amounts = Record<(typeof amountKeys)[number], string | null>
const inOrder = (amounts: Amounts) => amountKeys.map(key => amounts[key])

/** How many live rows a department or province has for an item, in the table of a type. */
export const liveBudgets = (type: string, unit: string, item: string) => value`
  select count(*) from (
    select 'hq' as type, department as unit, secondmemu, VERSIONID, year from uf_yearmanagefee_1_data
    union all select 'yx', province, secondmemu, VERSIONID, year from uf_yearprovince_data
    union all select 'ft', department, secondmemu, VERSIONID, year from UF_YEARMANAGEFEE_2_DATA)
  where type = ${type} and unit = ${unit} and secondmemu = ${item}
    and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`

export const setDepartmentBudget = (department: string, item: string, amounts: Amounts) => update`
  update uf_yearmanagefee_1_data
  set (totaolamount, jan, feb, three, april, may, june, july, aug, sep, oct, nov, dece) = ${inOrder(amounts)}
  where department = ${department} and secondmemu = ${item} and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`

export const setSharedBudget = (department: string, item: string, amounts: Amounts) => update`
  update UF_YEARMANAGEFEE_2_DATA
  set (totaolamount, jan, feb, three, april, may, june, july, aug, sep, oct, nov, dece) = ${inOrder(amounts)}
  where department = ${department} and secondmemu = ${item} and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`

export const setProvinceBudget = (province: string, item: string, amounts: Amounts) => update`
  update uf_yearprovince_data
  set (totaolamount, jan, feb, three, april, may, june, july, aug, sep, oct, nov, dece) = ${inOrder(amounts)}
  where province = ${province} and secondmemu = ${item} and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`

export const addSupplement = (province: string, item: string, amount: string) => addTo('uf_yearprovince_data', 'groupover', amount)`
  where province = ${province} and secondmemu = ${item} and coalesce(VERSIONID, '') = '' and year = strftime('%Y', 'now', 'localtime')`
