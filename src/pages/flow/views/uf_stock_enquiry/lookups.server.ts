import { thisRequest, update } from '@gateway/lookup'

export const confirmedPrices = (subno: string, road: string, sea: string) =>
  update`update uf_stock_enquiry_sub set qyprice = ${road}, hyprice = ${sea} where requestid = ${thisRequest} and subno = ${subno}`
