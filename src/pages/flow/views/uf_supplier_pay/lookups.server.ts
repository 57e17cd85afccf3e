import { rows, thisRequest, value } from '@gateway/lookup'

/** Nodes at which a request is not on its way to a payment. */
const idle = ['8a8ad0a03c0ee297013c0f1790f00567', '8a8ad0b966e6553b0166f30970734119', '8a8ad0a03f234209013f243d5a7d487a']
const advance = '8a8ad09449e0222b0149f93bf2fa5c45'
const financeReview = '8a8acee27a840697017a8530fbe03e7e'

export const duplicates = (payee: string, amount: string, from: string, to: string) => rows('p.applydate', 'p.flowno')`
  from uf_supplier_pay p join requestinfo i on i.requestid = p.requestid
  where p.supplierno = ${payee} and p.realpaymoney = ${amount} and p.applydate between ${from} and ${to}
    and p.requestid <> ${thisRequest} and i.currentnodeid <> '' and i.currentnodeid not in ${idle}`

/** Who signed for this request, as the server has it. */
export const signing = () => rows('signer', 'signtime')`from uf_supplier_pay where requestid = ${thisRequest}`

export const productCategory = (id: string) => rows('typeid', 'codename')`from uf_bugdet_typelist where requestid = ${id}`

/** What else the supplier was paid in advance. */
export const advances = (supplier: string) => rows('p.flowno')`
  from uf_supplier_pay p join requestbase r on r.id = p.requestid
  where p.supplierno = ${supplier} and p.ifadvance = ${advance} and p.requestid <> ${thisRequest} and r.isdelete = 0`

export const projectCategory = (project: string) =>
  rows('protype as gcfl', 'get_select_objname(protype) as gcfl_name')`from uf_gcxm where requestid = ${project}`

/** When this request last reached the finance review. */
export const reviewReached = () => value`
  select max(submitdate) from requeststep where requestid = ${thisRequest} and nodeid = ${financeReview} and isdelete = 0`
