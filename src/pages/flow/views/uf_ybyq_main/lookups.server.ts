import { rows } from '@gateway/lookup'

/** `makedate` is the number of days that the making takes. */
export const sampleRequest = (spnum: string) => rows('state', 'signdate', 'makedate')`from V_UF_YBYQ_MAIN where spnum = ${spnum}`

/** In how many holiday periods a day lies. */
export const holidayCount = (day: string) => rows('count(*) as count')`
  from uf_kq_jqwhzib
  where zwzt in ('8a8ad0a03a934a56013a9661ba200a70', '8a8ad0a03a86c516013a8bad771b1a7c') and ${day} between date(ksrq) and date(jsrq)`

export const finishedFailures = (project: string) => rows('f.requestid')`
  from uf_cooperate_failture f join requestbase r on r.id = f.requestid where f.project = ${project} and f.project <> '' and r.isfinished = 1`
