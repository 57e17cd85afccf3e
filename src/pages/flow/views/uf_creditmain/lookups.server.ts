import { rows, value } from '@gateway/lookup'

/* A dealer is named by his finance record. The credit and interest tables write days as 20240301. */

export const openOrders = (dealer: string, division: string) => rows('orderno', 'interest')`
  from uf_creditdetails
  where custname in (select custname from uf_customer_finance where requestid = ${dealer})
    and dept = ${division} and interest <> 0 and intereststlock is not 1
  order by intereststartday, ordercreateday, interest`

/** Empty when the division has no such dealer. */
export const openInterest = (dealer: string, division: string) => value`
  select (select round(total(d.interest), 4) from uf_creditdetails d
          where d.custname = f.custname and d.dept = f.underdept and d.intereststlock is not 1)
  from uf_customer_finance f where f.requestid = ${dealer} and f.underdept = ${division}`

/** The dealer's lines in receipts that are still on their way. */
export const runningPayments = (dealer: string, division: string) => rows('l.requestid')`
  from uf_customer_finance f
    join uf_customer_services s on s.custid = f.customercode and s.custid <> ''
    join uf_receivecash1 l on l.customercode = s.requestid and l.belongorg = f.underdept
    join requestbase r on r.id = l.requestid
  where f.requestid = ${dealer} and f.underdept = ${division} and r.isfinished is not 1 and r.isdelete is not 1`

export const interestSince = (customer: string, division: string, date: string) => value`
  select round(total(interest), 4) from v_interest_detail_log
  where custname = ${customer} and dept = ${division}
    and createday > replace(nullif(${date}, ''), '-', '') and createday <= strftime('%Y%m%d', 'now', 'localtime')`

/** An order's overdue interest before the first day that finished reliefs cover, or before today; the latest day first. */
export const overdueDays = (order: string) =>
  rows("substr(interestday, 1, 4) || '-' || substr(interestday, 5, 2) || '-' || substr(interestday, 7, 2) as day", 'interest')`
  from v_interest_detail_log
  where orderno = ${order} and interesttype = '逾期利息' and interestday < replace(coalesce(
    (select min(d.mxstarttime) from uf_creditdetail d join requestbase r on r.id = d.requestid
     where d.flowno = ${order} and d.mxstarttime <> '' and r.isfinished = 1 and r.isdelete = 0),
    date('now', 'localtime')), '-', '')
  order by interestday desc`
