import { value } from '@gateway/lookup'
import { yesNoLists } from '@/flow'
import { uses } from '../shared/receiptLines'

const countedUses = [uses.goods, '8a8ad0a03ea6dca5013ea80b7a310742']

/** What has reached the account from a customer for one unit, both days included. */
export const received = (from: string, to: string, unit: string, customer: string) => value`
  select round(total(l.amount), 4) as jne
  from uf_receivecash r join uf_receivecash1 l on l.requestid = r.requestid
  where r.applydate between nullif(${from}, '') and ${to} and r.isdaozhang = ${yesNoLists.common.yes}
    and l.usedtype in ${countedUses} and l.belongorg = ${unit}
    and l.customercode in (select requestid from uf_customer_services where custid = ${customer})`
