import { rows, thisRequest } from '@gateway/lookup'

export const trainees = () => rows('cxr')`from uf_uf_special_sub where requestid = ${thisRequest} group by cxr order by min(rowid)`

/** Somebody's service periods on other requests, the one that ends first at the top. */
export const earlierTrainings = (person: string) => rows('s.cxr', 'h.objname as cxr_name', 's.fwkssj', 's.fwjssj', 's.fwq as xyq')`
  from uf_uf_special_sub s left join humres h on h.id = s.cxr
  where s.cxr = ${person} and s.requestid <> ${thisRequest} and s.fwkssj <> '' order by s.fwjssj`
