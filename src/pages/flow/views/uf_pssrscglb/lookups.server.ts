import { rows } from '@gateway/lookup'

/** Somebody's unit and every unit below it, however deep. */
export const branchOf = (person: string) => rows('id')`
  from (
    with recursive branch (id) as (
      select o.id from orgunit o join humres h on h.orgid = o.id where h.id = ${person}
      union select l.oid from orgunitlink l join branch b on l.pid = b.id
    ) select id from branch
  )`
