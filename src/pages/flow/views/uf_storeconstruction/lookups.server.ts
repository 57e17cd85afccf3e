import { rows, thisRequest, update, updateIfAny, value } from '@gateway/lookup'
import { yesNoLists } from '@/flow'

export const storeNumber = () => value`select storecode from uf_storeconstruction where requestid = ${thisRequest}`
/** The same, if no other store has it. */
export const ownStoreNumber = () => value`
  select storecode from uf_storeconstruction o where requestid = ${thisRequest} and not exists (
    select 1 from uf_storeconstruction s join requestbase r on r.id = s.requestid
    where s.storecode = o.storecode and s.requestid <> o.requestid and r.isdelete = 0)`
export const numberOfStore = (request: string) => value`select storecode from uf_storeconstruction where requestid = ${request}`

export const setStoreNumber = (number: string) =>
  update`update uf_storeconstruction set storecode = ${number} where requestid = ${thisRequest}`
/** Puts a number in place of the former one. Checks and writes in one statement, so that two approvers can't give the same. */
export const claimStoreNumber = (number: string, former: string) => updateIfAny`
  update uf_storeconstruction set storecode = ${number}
  where requestid = ${thisRequest} and coalesce(storecode, '') = ${former} and not exists (
    select 1 from uf_storeconstruction s join requestbase r on r.id = s.requestid where s.storecode = ${number} and r.isdelete = 0)`

/** A computer may have stored a blank line, which is none. */
export const storedItems = () => rows('suppman')`
  from uf_storeconstruction2 where requestid = ${thisRequest}
    and (productcode <> '' or productname <> '' or suppman <> '' or quantity <> 0)`
export const suppliedItems = () =>
  rows('suppman')`from uf_storeconstruction2 where requestid = ${thisRequest} and issupp = ${yesNoLists.standard.yes}`

/** The finished requests that brought a dealer the materials of a store of this type. */
export const closingRequests = (storeType: string, dealer: string) => rows('t.lcid', 't.requestid')`
  from uf_transdestroyrecycle t join requestbase r on r.id = t.requestid
  where r.isdelete <> 1 and r.isfinished = 1 and t.zmdtype = ${storeType} and t.customerin = ${dealer}
    and t.customerin <> ''`
export const recycledItems = (request: string) =>
  rows('productno', 'productdesc', 'hsnum', 'wsynum')`from uf_transdesrecycle where requestid = ${request}`

export const signing = () => rows('e.isfinish', 'e.signid', 'e.downflag', 'e.newflag')`
  from electrsigninfo e join uf_storeconstruction s on s.flowno = e.htcano where s.requestid = ${thisRequest} and e.isdelete = 0`
