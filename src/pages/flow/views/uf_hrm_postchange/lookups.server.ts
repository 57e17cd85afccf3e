import { rows } from '@gateway/lookup'

export { openProjects } from '../shared/staffing.server'

/** What an employee has now, under the names of the new values. */
export const attributes = (employee: string) =>
  rows(
    'extselectitemfield12 as rysxb',
    'extselectitemfield3 as newlevel',
    'exttextfield23 as glxlb',
    'exttextfield26 as newrank',
    'exttextfield4 as yglxb',
    'extselectitemfield14 as gsxzbgh',
    'exttextfield3 as newygtype',
    'extintfield4 as newpayarea',
    'exttextfield34 as newzjxl',
  )`from humres where id = ${employee}`

export const regularisations = (region: string) => rows('p.requestid')`
  from uf_positive p join formbase f on f.id = p.requestid where p.finaldept = ${region} and p.finaldept <> '' and f.isdelete = 0`

/** The units whose ids stand in the path of a post's unit, be it within those of others. */
export const unitsOfPost = (post: string) => rows('o.id', 'o.objname', 'o.typeid', 'min(l.col1) as path')`
  from stationinfo s join orgunitlink l on l.oid = s.orgid join orgunit o on instr(l.col1, o.id) > 0 where s.id = ${post} group by o.id`
