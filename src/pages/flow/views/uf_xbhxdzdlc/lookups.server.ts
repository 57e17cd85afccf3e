import { rows, thisRequest, update } from '@gateway/lookup'
import { logTypes } from '@gateway/workflow'

/** What the approvers have signed so far. */
export const signatures = () => rows('opinion', 'opinionall', 'xghqr', 'xghqyj')`from uf_xbhxdzdlc where requestid = ${thisRequest}`

/** The opinions with which people of this name have submitted the request. */
export const submittedBy = (name: string) => rows('l.remark')`
  from requestlog l join humres h on h.id = l.operator
  where l.requestid = ${thisRequest} and l.logtype = ${logTypes.submit} and h.objname = ${name}`

/** Fails when somebody has signed since the entry `after`: the logs then lack his. */
export const sign = (after: string, entry: string, log: string, flag: string, dissents: string) => update`
  update uf_xbhxdzdlc set opinion = ${entry}, opinionall = ${log}, xghqr = ${flag}, xghqyj = ${dissents}
  where requestid = ${thisRequest} and coalesce(opinion, '') = ${after}`
