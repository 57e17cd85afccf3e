import { rows } from '@gateway/lookup'

export const customerName = (flowno: string) => rows('custname as custname_name')`from uf_oem_pilot where flowno = ${flowno}`

/** The days that the sales organisation needs which serves this customer for this department. */
export const leadDays = (department: string, customer: string) => rows('d.attachday')`
  from uf_customer_services s join uf_oem_soldday d on d.soldcode = s.saleorg
  where s.servicemanagement = ${department} and s.custid = ${customer} order by s.rowid`

export const order = (request: string) =>
  rows(
    'o.requestid as saporderno',
    'o.saporderno as saporderno_name',
    'lastaddress as deliveryaddress',
    'memo as deliverexp',
    'soldname',
    'soldno',
    'custname',
    'custname as custname_name',
    'custid',
    'receivertel',
  )`from uf_oem_orderlist o where o.requestid = ${request}`
