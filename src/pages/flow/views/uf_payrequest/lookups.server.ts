import { rows, thisRequest, value } from '@gateway/lookup'
import { account } from '../shared/payments.server'

/** A payee's bank data, under the names of the fields that show them. */
export const payee = (record: string) =>
  rows(...account)`from v_payeeinfo p join uf_banknum b on b.requestid = p.banknumber where p.requestid = ${record}`

/** The same for a payee whose bank has no number, too. */
export const payeeAccounts = (record: string) => rows('bankaccount')`from v_payeeinfo where requestid = ${record}`

export const bill = (request: string) => rows('amount', 'company', 'cod')`from v_custbill where requestid = ${request}`

/** What other requests pay, or have paid, from a bill of exchange. */
export const paidFromBill = (bill: string) => value`
  select round(sum(p.paymoney), 4) from uf_bcdl_payinfo p join requestbase r on r.id = p.requestid
  where p.relatedraft = ${bill} and r.isdelete = 0 and p.requestid <> ${thisRequest}`
