import { rows, thisRequest, value } from '@gateway/lookup'

/** Open prepayments on the request's purchase orders that the request does not name yet. */
export const unlinkedPrepayments = () => rows('o.orderno', 'p.flowno')`
  from uf_supplierinvoicesend2 s
  join uf_prepayment p on p.purchaseorder = s.pono
  join requestbase r on r.id = p.requestid
  left join uf_stock_aorder o on o.requestid = s.pono
  where s.requestid = ${thisRequest} and s.pono <> '' and r.isdelete = 0 and p.balanceamount <> 0
    and not exists (select 1 from uf_prepayinfo i where i.requestid = s.requestid and i.prepayno = p.requestid)`

/** The monthly rate in percent that is agreed with a supplier today. */
export const advanceRate = (supplier: string) => value`
  select a.rate from uf_payadvance a join requestbase r on r.id = a.requestid
  where r.isdelete = 0 and a.suppno = ${supplier} and date('now', 'localtime') between a.begindate and a.enddate
  order by a.updatetime desc limit 1`
