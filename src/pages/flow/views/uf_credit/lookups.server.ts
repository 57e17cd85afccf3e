import { value } from '@gateway/lookup'

export const latestMeasure = (dealer: string) => value`
  select b.cuoshi from uf_blackcredit b join uf_customer_finance f on f.custname = b.customerid
  where f.requestid = ${dealer} order by b.blacklisttime desc limit 1`
