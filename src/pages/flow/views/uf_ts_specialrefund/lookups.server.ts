import { rows } from '@gateway/lookup'

export const customer = (finance: string) => rows('c.custid as custcode', 'c.customername as custname')`
  from uf_customerinfo c join uf_customer_finance f on f.custname = c.requestid where f.requestid = ${finance}`
