import { rows, thisRequest, value } from '@gateway/lookup'

export { secondWorkday } from '../shared/filingDeadline.server'

export const securityLevel = (person: string) => value`select seclevel from humres where id = ${person}`

/** The same deadline, counted over the 31 days from the first of the next month. Without any working day there, today is still in time. */
export const countedWorkday = (date: string) => value`
  with recursive days (day, n) as (
    select date(${date}, 'start of month', '+1 month'), 1 where date(${date}) is not null
    union all select date(day, '+1 day'), n + 1 from days where n < 31
  )
  select coalesce((select max(day) from (select day from days where f_getWorkday(day) = 1 order by day limit 2)), date('now', 'localtime'))
  from days limit 1`

/** Somebody's other attendance records that touch a stretch of time; business trips don't count. */
export const overlapping = (person: string, start: string, end: string) => rows('flowno', 'flag', 'begindate', 'enddate')`
  from v_kqsjhz where flag <> '出差' and reqman = ${person} and requestid is not ${thisRequest}
    and (enddate >= ${start} or enddate >= ${end}) and (begindate <= ${start} or begindate <= ${end}) order by begindate`
