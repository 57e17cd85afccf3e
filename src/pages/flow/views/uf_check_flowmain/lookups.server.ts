import { rows, thisRequest, update, updateIfAny } from '@gateway/lookup'

export const totals = () =>
  rows(
    'coalesce(totalnum, 0) as totalnum',
    'coalesce(checknum, 0) as checknum',
    'coalesce(selfnum, 0) as selfnum',
    'bprrylx',
    'hrsubmit',
    'addnum',
  )`from uf_check_flowmain where requestid = ${thisRequest}`

export const kpiRecords = () =>
  rows(
    'd.id',
    'd.sno',
    'd.checkindex',
    '(select targname from uf_work_kpi where requestid = d.checkindex) as checkindexname',
    'd.checknum',
    'd.checknorm',
    'd.checkman',
    '(select objname from humres where id = d.checkman) as checkmanname',
    'coalesce(d.selfcheck, 0) as selfcheck',
    'coalesce(d.othercheck, 0) as othercheck',
    'coalesce(d.finalnum, 0) as finalnum',
    'd.remark as remark1',
    'd.hrcheck',
    'd.hrremark',
  )`from uf_check_flowdetail d where d.requestid = ${thisRequest} and (d.checkindex <> '' or d.checknorm <> '') order by d.sno`

/** The KPI items that the request's check plan lists. */
export const checkPlan = () => rows('p.checkindex', 'p.checkman')`
  from uf_check_detail p join uf_check_flowmain m on m.checkdoc = p.requestid where m.requestid = ${thisRequest}`

export const companyScore = () => rows('comscore')`from v_ministerperf_sub where relateflow = ${thisRequest}`

/** The scores that raters filed for somebody's month, the oldest first. */
export const checkIns = (month: string, person: string) => rows('c.checkindex', 'c.othercheck', 'c.remark')`
  from uf_check_in c join formbase f on f.id = c.requestid where c.yearmonth = ${month} and c.reqman = ${person}
  order by f.createdate, f.createtime`

/** Those of other months that a rater's records hold as if they had been taken over. */
export const filedForOthers = (month: string, person: string, rater: string) => rows('c.checkindex', 'c.othercheck', 'c.remark')`
  from uf_check_in c join uf_check_flowdetail d on d.checkindex = c.checkindex and d.othercheck = c.othercheck
  where c.yearmonth <> ${month} and c.reqman = ${person} and d.requestid = ${thisRequest} and d.checkman = ${rater}
    and d.finalnum = d.othercheck and coalesce(d.remark, '') = coalesce(nullif(c.remark, 'undefined'), '')`

/** In place of nothing, or of what was filed before and taken over: what a rater gave at the node stands. */
export const takeOver = (item: string, score: string, remark: string, scores: string[], remarks: string[]) => updateIfAny`
  update uf_check_flowdetail set othercheck = nullif(${score}, ''), finalnum = nullif(${score}, ''), remark = ${remark}
  where requestid = ${thisRequest} and checkindex = ${item} and (
    coalesce(othercheck, '') = '' or (othercheck in ${scores} and finalnum = othercheck and coalesce(remark, '') in ${remarks}))`
/** The same, unless human resources have checked the record. */
export const takeOverUnchecked = (item: string, score: string, remark: string, scores: string[], remarks: string[]) => updateIfAny`
  update uf_check_flowdetail set othercheck = nullif(${score}, ''), finalnum = nullif(${score}, ''), remark = ${remark}
  where requestid = ${thisRequest} and checkindex = ${item} and coalesce(hrcheck, '') = '' and (
    coalesce(othercheck, '') = '' or (othercheck in ${scores} and finalnum = othercheck and coalesce(remark, '') in ${remarks}))`

/** The rounding here and below only takes off what binary fractions add. */
export const sums = () => rows('round(sum(othercheck), 6) as othercheck', 'round(sum(finalnum), 6) as finalnum')`
  from uf_check_flowdetail where requestid = ${thisRequest}`

export const setTotal = (total: string) => update`update uf_check_flowmain set totalnum = ${total} where requestid = ${thisRequest}`
export const setTotals = (total: string, raterSum: string) =>
  update`update uf_check_flowmain set totalnum = ${total}, checknum = ${raterSum} where requestid = ${thisRequest}`
export const setExtraPoints = (points: string) =>
  update`update uf_check_flowmain set addnum = nullif(${points}, '') where requestid = ${thisRequest}`

/** Fails when the record has passed to another rater. */
export const rate = (id: string, rater: string, score: string, final: string, remark: string) => update`
  update uf_check_flowdetail set othercheck = ${score}, finalnum = ${final}, remark = ${remark}
  where id = ${id} and requestid = ${thisRequest} and checkman = ${rater}`

export const addUp = () => update`
  update uf_check_flowmain set
    totalnum = round((select coalesce(sum(finalnum), 0) from uf_check_flowdetail where requestid = ${thisRequest}) + coalesce(addnum, 0), 6),
    checknum = round((select coalesce(sum(othercheck), 0) from uf_check_flowdetail where requestid = ${thisRequest}), 6)
  where requestid = ${thisRequest}`
