import { update } from '@gateway/lookup'

export const moveBill = (bill: string, company: string) => update`update uf_uf_custbillsub set company = ${company} where id = ${bill}`
