import { rows } from '@gateway/lookup'

export const engineer = (person: string) => rows('id as qrzrgcs', 'objname as qrzrgcs_name')`from humres where id = ${person}`

/** The heads of some areas, in one record; it is empty when the plan settings name none. */
export const areaHeads = (areas: string) => rows('group_concat(spr) as qyfzr', 'get_humres_name(group_concat(spr)) as qyfzr_name')`
  from uf_dev_plan_set where area <> '' and instr(${areas}, area) > 0`
