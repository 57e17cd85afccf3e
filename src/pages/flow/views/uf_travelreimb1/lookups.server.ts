import { rows, thisRequest, value } from '@gateway/lookup'

export const securityLevel = (person: string) => value`select seclevel from humres where id = ${person}`

export const lodgingDays = () => value`select count(*) from uf_feereimb2 where requestid = ${thisRequest} and coalesce(feezs, 0) > 0`
export const mealDays = () => value`select count(*) from uf_feereimb2 where requestid = ${thisRequest} and coalesce(feehs, 0) > 0`

/** What somebody's transport allowance depends on. */
export const applicantProfile = (person: string) =>
  rows('h.extselectitemfield12 as usertype', 'GET_ORGNAME_FORLEVEL2(h.orgid, 1) as yjbm', 's.id as rankid', 'c.requestid')`
  from humres h join selectitem s on s.id = h.extselectitemfield8 left join v_privatecar c on c.partyb1 = s.id
  where h.id = ${person} and h.isdelete = 0 and h.objno <> '' and s.objname <> ''`

export const juniorOfType = (person: string, staffType: string) =>
  rows('objno')`from humres where id = ${person} and seclevel < 50 and extselectitemfield12 = ${staffType}`

export const logRemarks = () => rows('remark')`from requestlog where requestid = ${thisRequest} order by rowid`

export const rankOrder = (rank: string) => value`select dsporder from selectitem where id = ${rank}`

export const departmentPath = (unit: string) => rows('GET_ALL_ORGPATH(id) as bmmc')`from orgunit where id = ${unit}`
