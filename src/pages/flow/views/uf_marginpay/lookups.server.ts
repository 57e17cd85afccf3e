import { rows, thisRequest, updateOnce, value } from '@gateway/lookup'
import { lists } from '../shared/ids'

/** The payee's bank data, under the names of the fields that show them. */
export const payee = (number: string) =>
  rows(
    'p.bankaccount as bankno',
    'b.banknumber',
    'p.bankname as cardholder',
    'p.bankcode',
    'p.bank',
    'p.abcpccode',
    'p.abcpcname',
  )`from v_payeeinfo p join uf_banknum b on b.requestid = p.banknumber where p.receiptobjno = ${number}`

/** The same for a payee whose bank has no number, too. */
export const payeeAccounts = (number: string) => rows('bankaccount')`from v_payeeinfo where receiptobjno = ${number}`

/** The account that a company books margins on. */
export const account = (company: string) => rows('a.objdesc as creditmemu', 'a.objname as creditcontent')`
  from selectitem a join selectitem c on c.id = a.pid
  where c.id = ${company} and c.typeid = ${lists.companies} and a.dsporder = '2000'`

/** Those of all companies. */
export const accounts = () => rows('a.objdesc as creditmemu')`
  from selectitem a join selectitem c on c.id = a.pid where c.typeid = ${lists.companies} and a.dsporder = '2000'`

/** A supplier's margins that are still on their way. */
export const openMargins = (supplier: string, leftOut: string[]) => value`
  select round(coalesce(sum(m.realpaymoney), 0), 4) from uf_marginpay m join requestbase r on r.id = m.requestid
  where m.supplierno = ${supplier} and m.supplierno <> '' and coalesce(m.margintype1, '') not in ${leftOut} and r.isdelete = 0 and r.isfinished = 0`

export const countPrint = () => updateOnce`update uf_marginpay set printnum = coalesce(printnum, 0) + 1 where requestid = ${thisRequest}`
