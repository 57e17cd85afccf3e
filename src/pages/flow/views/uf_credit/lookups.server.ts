import { updateOnce, value } from '@gateway/lookup'
import { creditTypes } from '../shared/creditSales'

export const latestMeasure = (dealer: string) => value`
  select b.cuoshi from uf_blackcredit b join uf_customer_finance f on f.custname = b.customerid
  where f.requestid = ${dealer} order by b.blacklisttime desc limit 1`

export const lowerFormalLine = (dealer: string, amount: number) =>
  updateOnce`update uf_customer_finance set lineofcredit = round(lineofcredit - ${amount}, 4) where requestid = ${dealer}`

export const lowerTemporaryLine = (dealer: string, amount: number) =>
  updateOnce`update uf_customer_finance set creditline = round(creditline - ${amount}, 4) where requestid = ${dealer}`

export const lowerFormalDetail = (dealer: string, saleType: string, amount: number) => updateOnce`
  update uf_cust_finance_detail set creditline = round(creditline - ${amount}, 4)
  where financeaccountrequestid = ${dealer} and credittype = ${creditTypes.formal} and sellcredittype = ${saleType}`
