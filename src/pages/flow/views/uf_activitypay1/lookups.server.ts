import { rows, thisRequest } from '@gateway/lookup'

/** The other write-offs of a store's construction. */
export const otherWriteOffs = (construction: string) => rows('w.requestid', 'r.requestname')`
  from uf_activitypay1 w left join requestbase r on r.id = w.requestid
  where w.relatedflow = ${construction} and w.requestid <> ${thisRequest}
    and exists (select 1 from uf_storeconstruction s where s.requestid = w.relatedflow)`

export const signing = () => rows('signer', 'signtime')`from uf_activitypay1 where requestid = ${thisRequest}`
