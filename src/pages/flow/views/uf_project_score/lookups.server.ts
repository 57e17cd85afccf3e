import { rows } from '@gateway/lookup'

/** The account with which a project's customer signs in. */
export const customerAccount = (project: string) => rows('h.id as cuspf', 'h.objname as cuspf_name')`
  from v_project p join uf_customer_logon l on l.custname = p.customername join humres h on h.id = l.logonname
  where p.requestid = ${project}`
