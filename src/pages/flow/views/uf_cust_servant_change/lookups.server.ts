import { rows } from '@gateway/lookup'

/** Those of these hand-overs of customers in arrears that are still on their way. */
export const unfinishedArrears = (requests: string[]) => rows('a.requestid')`
  from uf_cust_arrears a join requestbase r on r.id = a.requestid where a.requestid in ${requests} and r.isfinished = 0`
