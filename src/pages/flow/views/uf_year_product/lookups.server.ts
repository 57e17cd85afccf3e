import { rows, thisRequest, thisUser, value } from '@gateway/lookup'
import { logTypes } from '@gateway/workflow'

export const engineer = (person: string) => rows('id as qrzrgcs', 'objname as qrzrgcs_name')`from humres where id = ${person}`

/** The heads of some areas, in one record; it is empty when the plan settings name none. */
export const areaHeads = (areas: string) => rows('group_concat(spr) as qyfzr', 'get_humres_name(group_concat(spr)) as qyfzr_name')`
  from uf_dev_plan_set where area <> '' and instr(${areas}, area) > 0`

/** How often the user has submitted this request at a node. */
export const submissions = (node: string) => value`
  select count(*) from requestlog l join requeststep s on s.id = l.stepid
  where l.requestid = ${thisRequest} and l.operator = ${thisUser} and l.logtype = ${logTypes.submit} and s.nodeid = ${node}`
