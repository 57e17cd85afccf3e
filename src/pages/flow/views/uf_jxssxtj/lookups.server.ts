import { takeFrom } from '@gateway/lookup'
import { creditTypes } from '../shared/creditSales'

export const lowerFormalLine = (dealer: string, amount: string) =>
  takeFrom('uf_customer_finance', 'lineofcredit', amount)`where requestid = ${dealer}`

export const lowerTemporaryLine = (dealer: string, amount: string) =>
  takeFrom('uf_customer_finance', 'creditline', amount)`where requestid = ${dealer}`

export const lowerFormalDetail = (dealer: string, saleType: string, amount: string) => takeFrom(
  'uf_cust_finance_detail',
  'creditline',
  amount,
)`
  where financeaccountrequestid = ${dealer} and credittype = ${creditTypes.formal} and sellcredittype = ${saleType}`
