import { rows, thisRequest, value } from '@gateway/lookup'
import { logTypes } from '@gateway/workflow'

export const engineer = (person: string) => rows('id as qrzrgcs', 'objname as qrzrgcs_name')`from humres where id = ${person}`

/** The heads of some areas, in one record; it is empty when the plan settings name none. */
export const areaHeads = (areas: string) => rows('group_concat(spr) as qyfzr', 'get_humres_name(group_concat(spr)) as qyfzr_name')`
  from uf_dev_plan_set where area <> '' and instr(',' || ${areas} || ',', ',' || area || ',') > 0`

/** How often people of this name have submitted this request at a node. */
export const submissions = (name: string, node: string) => value`
  select count(*) from requestlog l join requeststep s on s.id = l.stepid join humres h on h.id = l.operator
  where l.requestid = ${thisRequest} and h.objname = ${name} and l.logtype = ${logTypes.submit} and s.nodeid = ${node}`
