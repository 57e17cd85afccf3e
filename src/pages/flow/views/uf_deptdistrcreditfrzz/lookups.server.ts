import { rows, value } from '@gateway/lookup'

/** A finance record with its division and state; none when its customer has no city. */
export const dealer = (account: string) => rows('f.custname', 'f.state as blockstate', 'o.id as dept', 'o.objname as dept_name')`
  from uf_customer_finance f join uf_customerinfo c on c.requestid = f.custname join orgunit o on o.id = f.underdept
  where f.requestid = ${account} and c.city in (select id from selectitem)`

export const bigRegion = (customer: string, division: string) => rows('o.id as distrbigregion', 'o.objname as distrbigregion_name')`
  from uf_customer_services s join orgunit o on o.id = s.bigregion
  where s.customername = nullif(${customer}, '') and s.servicemanagement = ${division} order by s.rowid`

export const customerOf = (account: string) => value`select custname from uf_customer_finance where requestid = ${account}`

export const contractType = (customer: string, division: string) =>
  value`select khlx from V_CONTRACT_DISTRIBUTOR_KHLX where distributorname = ${customer} and signdept = ${division}`
