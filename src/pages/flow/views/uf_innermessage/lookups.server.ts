import { rows } from '@gateway/lookup'

/** The part of the company that somebody belongs to. */
export const companyUnitOf = (person: string) => rows('o.id', 'o.objname')`
  from humres h join orgunit o on o.id = h.extrefobjfield10 where h.id = ${person}`
