import { value } from '@gateway/lookup'

/* The request holds the examinee by name alone; of namesakes the one with the lowest staff number counts. */

export const departmentByName = (name: string) =>
  value`select o.objname from humres h left join orgunit o on o.id = h.extrefobjfield12 where h.objname = ${name} order by h.objno`

export const unitByName = (name: string) =>
  value`select o.objname from humres h left join orgunit o on o.id = h.orgid where h.objname = ${name} order by h.objno`
