import { rows } from '@gateway/lookup'

export const handler = (area: string, belonging: string, module: string) => rows('h.id', 'h.objname')`
  from uf_operationdeploy d join humres h on h.id = d.dealman
  where d.servicearea = ${area} and d.servicebelong = ${belonging} and d.servicemodule = ${module}`

export const developer = (area: string, belonging: string, module: string) => rows('h.id as zddevelop', 'h.objname as zddevelop_name')`
  from uf_operationdeploy d join humres h on h.id = d.developman
  where d.servicearea = ${area} and d.servicebelong = ${belonging} and d.servicemodule = ${module}`

/** The description of a type of service is the id of its approval level. */
export const approvalLevel = (type: string) =>
  rows('l.id', 'l.objname')`from selectitem t join selectitem l on l.id = t.objdesc where t.id = ${type}`

export const coreProcesses = (requests: string[]) =>
  rows('iscompany', 'iscore as iscoreprocess')`from uf_coreprocesses where requestid in ${requests}`
