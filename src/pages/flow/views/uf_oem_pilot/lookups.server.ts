import { rows } from '@gateway/lookup'

export const customerName = (flowno: string) => rows('custname as custname_name')`from uf_oem_pilot where flowno = ${flowno}`

/** The days that the sales organisation needs which serves this customer for this department. */
export const leadDays = (department: string, customer: string) => rows('d.attachday')`
  from uf_customer_services s join uf_oem_soldday d on d.soldcode = s.saleorg
  where s.servicemanagement = ${department} and s.custid = ${customer} order by s.rowid`
