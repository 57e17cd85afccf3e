import { rows, thisRequest } from '@gateway/lookup'

export const systems = () => rows('twelvesystem')`from uf_cooperate_failture where requestid = ${thisRequest}`

export const finishedRecords = (projectcode: string, customer: string) => rows('d.projectcode', 'd.requestid', 'd.custname')`
  from uf_dtpts d join requestbase r on r.id = d.requestid
  where d.projectcode = ${projectcode} and d.projectcode <> '' and d.custname = ${customer} and r.isfinished = 1`
