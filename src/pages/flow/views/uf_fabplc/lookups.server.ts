import { rows } from '@gateway/lookup'
import { leaderList } from './ids'

const leaders = rows('jcleader', `getbrowservalue('${leaderList}', jcleader) as jcleader_name`)

export const leader = (unit: string) => leaders`from uf_fabpjcwyh where depetment = ${unit}`

export const leaderForCategory = (unit: string, category: string) =>
  leaders`from uf_fabpjcwyh where depetment = ${unit} and fabplb = ${category}`

/** A unit is linked to all above it, to the nearest last. */
export const leaderOfParent = (unit: string) => leaders`
  from uf_fabpjcwyh where depetment = (select pid from orgunitlink where oid = ${unit} order by rowid desc limit 1)`

export const leaderOfAnyParent = (unit: string) => leaders`
  from uf_fabpjcwyh where depetment in (select pid from orgunitlink where oid = ${unit})`
