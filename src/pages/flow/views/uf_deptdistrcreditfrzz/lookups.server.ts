import { rows, value } from '@gateway/lookup'

/** The division and state of a finance record; none when its customer has no city. */
export const dealer = (account: string) => rows('o.id as dept', 'o.objname as dept_name', 'f.state as blockstate')`
  from uf_customer_finance f join uf_customerinfo c on c.requestid = f.custname join orgunit o on o.id = f.underdept
  where f.requestid = ${account} and c.city in (select id from selectitem)`

/** Where the division of a finance record serves its customer. */
export const bigRegion = (account: string) => rows('o.id as distrbigregion', 'o.objname as distrbigregion_name')`
  from uf_customer_finance f join uf_customer_services s on s.customername = f.custname and s.servicemanagement = f.underdept
    join orgunit o on o.id = s.bigregion
  where f.requestid = ${account} order by s.rowid`

export const customerOf = (account: string) => value`select custname from uf_customer_finance where requestid = ${account}`

export const contractType = (customer: string, division: string) =>
  value`select khlx from V_CONTRACT_DISTRIBUTOR_KHLX where distributorname = ${customer} and signdept = ${division}`
