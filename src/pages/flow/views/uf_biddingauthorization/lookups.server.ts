import { rows, thisRequest } from '@gateway/lookup'

/** The letters of other requests that bear this number. */
export const otherLetters = (flowno: string) => rows('a.requestid', 'r.id')`
  from v_uf_projectauthorization a join requestbase r on r.id = a.requestid
  where a.flowno = ${flowno} and a.flowno <> '' and r.id <> ${thisRequest}`
