import { rows } from '@gateway/lookup'

/** What a request takes over from the application that it links. */
export const serviceApplication = (request: string) =>
  rows(
    's.applier as areamanage',
    'h.objname as areamanage_name',
    's.applyno',
    's.projectname',
    'p.projectname as projectname_name',
    's.projectname as projectno',
    'p.projectname as projectno_name',
    's.secondarysteel as auxiliary',
  )`
  from uf_project_service s left join v_project p on p.requestid = s.projectname left join humres h on h.id = s.applier
  where s.requestid = ${request}`
