import { value } from '@gateway/lookup'
import { kinds } from './options'

/** The newest rate in force for the customer who signs in under this name. */
export const customerRate = (logon: string) => value`
  select r.rate from uf_rateset r join formbase f on f.id = r.requestid
  where f.isdelete = 0 and r.kinds = ${kinds.discounted} and date('now', 'localtime') between r.begindate and r.enddate
    and r.customername in (select custname from uf_customer_logon where logonname = ${logon} and custname <> '')
  order by f.createdate desc, f.createtime desc limit 1`

export const sourceRate = (source: string) => value`
  select r.rate from uf_rateset r join formbase f on f.id = r.requestid
  where f.isdelete = 0 and r.kinds = ${kinds.discounted} and date('now', 'localtime') between r.begindate and r.enddate
    and r.source = ${source} and r.source <> ''`
