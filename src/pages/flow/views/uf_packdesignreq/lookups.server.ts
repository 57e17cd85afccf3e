import { thisRequest, update } from '@gateway/lookup'

export const planDate = (date: string) => update`update uf_packdesignreq set plandate = ${date} where requestid = ${thisRequest}`
export const remindDate = (date: string) => update`update uf_packdesignreq set reminddate = ${date} where requestid = ${thisRequest}`
