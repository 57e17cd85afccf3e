import { rows, thisRequest, value } from '@gateway/lookup'

export const creationDate = () => value`select creatdate from uf_monthbudget where requestid = ${thisRequest}`

export const plannedProvince = (person: string) => rows('o.id', 'o.objname')`
  from uf_marketplan p join orgunit o on o.id = p.attachprovince where p.name = ${person}`

export const feeRate = (province: string, year: string) => rows('coalesce(rate, 0) as rate')`
  from uf_monthratesetting where year = ${year} and province = ${province}`

/** The month has no leading zero. */
export const monthIncome = (province: string, year: string, month: string) => rows(
  'round(coalesce(sum(monthprice1), 0), 4) as incomebudget',
)`
  from uf_monthincometest where province = ${province} and yearbudget = ${year} and monthbudget = ${month}`

/** The three fee types that make up the marketing budget. */
export const yearFees = (province: string, year: string) => rows('round(coalesce(sum(thisamount), 0), 4) as yearfeesum')`
  from uf_yearmarketing_data where province = ${province} and year = ${year}
    and feetype in ('8a8ad0a03e35f8e8013e3a18003a0fe6', '8a8ad0a03e35f8e8013e3a19f2e21021', '8a8ad0a03e35f8e8013e3a19f2e21020')`
