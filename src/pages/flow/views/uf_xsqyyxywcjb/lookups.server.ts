import { rows } from '@gateway/lookup'

export const dealerOfStore = (store: string) => rows('c.requestid as cjcustomer', 'c.customername as cjcustomer_name')`
  from v_cust c join v_store_all s on s.dealer = c.requestid where s.requestid = ${store}`

export const material = (id: string) => rows('bomdesc as wlname', 'prodstyle as wlgg')`from uf_bom_info where requestid = ${id}`
