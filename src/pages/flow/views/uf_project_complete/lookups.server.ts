import { rows } from '@gateway/lookup'

const customer = rows('c.requestid as customer', 'c.customername as customer_name', 'c.custid as customercode')

export const filedProject = (project: string) =>
  rows('condeno as projectno', 'projectname as name')`from uf_projectinfosort where requestid = ${project}`
export const filedCustomer = (project: string) => customer`
  from uf_customerinfo c join uf_projectinfosort p on p.customername = c.requestid where p.requestid = ${project}`

export const programme = (project: string) =>
  rows('procode as projectno', 'programename as name')`from uf_comprograme where requestid = ${project}`
export const programmeCustomer = (project: string) => customer`
  from uf_customerinfo c join uf_comprograme p on p.probussiness = c.requestid where p.requestid = ${project}`
