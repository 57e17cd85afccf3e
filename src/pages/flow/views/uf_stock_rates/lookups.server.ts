import { thisRequest, update } from '@gateway/lookup'

export const linePrice = (subno: string, price: string) =>
  update`update uf_stock_rates_sub set enterprice = ${price}, price = ${price} where requestid = ${thisRequest} and subno = ${subno}`
