import { value } from '@gateway/lookup'

/** As the credit tables write days: 20240229. */
export const endOfLastMonth = () => value`select strftime('%Y%m%d', 'now', 'localtime', 'start of month', '-1 day')`

/** What the orders up to that day occupy. */
export const creditOfDivision = (division: string, day: string) => value`
  select round(total(d.currentcredit), 4) from uf_creditdetails d join formbase b on b.id = d.requestid and b.isdelete = 0
  where d.dept = ${division} and nullif(d.ordercreateday, '') <= ${day}`
export const cashOfDivision = (division: string) => value`
  select round(total(f.cashaccount), 4) from uf_customer_finance f join formbase b on b.id = f.requestid and b.isdelete = 0
  where f.underdept = ${division}`

/* In a province, a customer counts once for each service account that he has there. */

export const creditOfProvince = (division: string, province: string, day: string) => value`
  select round(total(d.currentcredit), 4) from uf_creditdetails d join formbase b on b.id = d.requestid and b.isdelete = 0
    join uf_customer_services s on s.customername = d.custname and s.servicemanagement = d.dept
  where d.dept = ${division} and s.region = ${province} and nullif(d.ordercreateday, '') <= ${day}`
export const cashOfProvince = (division: string, province: string) => value`
  select round(total(f.cashaccount), 4) from uf_customer_finance f join formbase b on b.id = f.requestid and b.isdelete = 0
    join uf_customer_services s on s.customername = f.custname and s.servicemanagement = f.underdept
  where f.underdept = ${division} and s.region = ${province}`
