import { value } from '@gateway/lookup'

export const rebateBalance = (dealer: string) => value`select returnprofit from uf_customer_finance where requestid = ${dealer}`
