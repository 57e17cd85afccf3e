import { rows, value } from '@gateway/lookup'

/* A customer is named by his service record. A balance without entries is 0, never empty. */

export const cashBalance = (account: string, unit: string) => value`
  select round(total(b.rebatemoney), 4) from uf_cashdetails b
  where b.underdept = ${unit} and b.custname in (select customername from uf_customer_services where requestid = ${account})`

export const depositBalance = (account: string, unit: string) => value`
  select round(total(b.rebatemoney), 4) from uf_ensure_details b
  where b.underdept = ${unit} and b.custname in (select customername from uf_customer_services where requestid = ${account})`

export const rebateBalance = (account: string, unit: string) => value`
  select round(total(b.rebatemoney), 4) from uf_rebatepay_details b
  where b.underdept = ${unit} and b.custname in (select customername from uf_customer_services where requestid = ${account})`

export const creditInUse = (account: string) => rows('q.creditused')`
  from uf_customer_quota q join uf_customerinfo c on c.custid = q.custid join uf_customer_services s on s.customername = c.requestid
  where s.requestid = ${account}`
