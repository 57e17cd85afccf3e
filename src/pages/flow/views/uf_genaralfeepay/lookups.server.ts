import { rows, thisRequest } from '@gateway/lookup'

/** Nodes at which a request is not on its way to a payment. */
const idle = [
  '8a8ad0a03a77f9da013a78401ee61913',
  '8a8ad0a03a8d44b1013a9188f5f537e1',
  '8a8ad094449b41570144a05196302892',
  '8a8ad0945334e7920153543539f34dcd',
  '8a8ad0205ccdaf2d015ccf1824463325',
]

export const duplicates = (payee: string, amount: string, from: string, to: string) => rows('p.applydate', 'p.flowno')`
  from uf_genaralfeepay p join requestinfo i on i.requestid = p.requestid
  where p.outreceiver = ${payee} and p.payamount = ${amount} and p.applydate between ${from} and ${to}
    and p.requestid <> ${thisRequest} and i.currentnodeid <> '' and i.currentnodeid not in ${idle}`

/** Who signed for this request, as the server has it. */
export const signing = () => rows('signer', 'signtime')`from uf_genaralfeepay where requestid = ${thisRequest}`
