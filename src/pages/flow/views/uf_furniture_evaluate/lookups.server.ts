import { rows, thisRequest, value } from '@gateway/lookup'

export { customerContact } from '../shared/dealerAssessments.server'

export const customerName = (customer: string) => value`select customername from uf_customerinfo where requestid = ${customer}`

/** Other assessments of a customer that are still in approval, each with the department that began it. */
export const runningAssessments = (customer: string) => rows('a.id', 'a.createdept')`
  from uf_customerassess a join requestbase r on r.id = a.requestid
  where a.custname = ${customer} and a.custname <> '' and a.requestid <> ${thisRequest} and r.isfinished = 0 and r.isdelete = 0`
