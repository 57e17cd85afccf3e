import { rows } from '@gateway/lookup'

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
