import { rows, thisRequest } from '@gateway/lookup'

/** The account that the supplier master holds for the request's supplier. */
export const supplierAccount = () => rows('s.bankno', 's.owner as cardholder')`
  from uf_supplier s join uf_purchfresettle f on f.supplierno = s.requestid where f.requestid = ${thisRequest}`

export const signing = () => rows('signer', 'signtime')`from uf_purchfresettle where requestid = ${thisRequest}`
