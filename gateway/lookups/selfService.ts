import { rows, thisUser } from '../lookup'

/** Somebody's level and type of staff. */
export const getUserInfo = (person: string) => rows('id', 'extselectitemfield8', 'extselectitemfield12')`from humres where id = ${person}`
export const getDict = (option: string) => rows('id', 'objname')`from selectitem where id = ${option}`
export const getCityCode = (city: string) => rows('xzqxbm')`from viewuf_xzqx where id = ${city}`
export const departmentOfPerson = (person: string) =>
  rows('o.id', 'o.objname')`from orgunit o join humres h on h.extrefobjfield12 = o.id where h.id = ${person}`
export const inspectionPoints = (factory: string, module: string, state: string) =>
  rows('id', 'objname')`from checkpoint where factory = ${factory} and module = ${module} and state = ${state} order by rowid`
/** The requests of these workflows with which the user has had to do, his own and the latest first. */
export const requestsOfWorkflows = (workflowids: string[]) =>
  rows('r.id', 'r.requestname as objname')`from requestbase r where r.workflowid in ${workflowids} and r.isdelete = 0
    and exists (select 1 from requeststep s where s.requestid = r.id and s.operator = ${thisUser})
    order by r.creater <> ${thisUser}, r.createdate desc, r.id`
