import { rows } from '@gateway/lookup'

/** The finished business trips of these people, by person and year from the last one on, as one text. */
export const tripCounts = (people: string[]) => rows('group_concat(entry) as qk')`
  from (
    select get_humres_name(t.reqman) || '_' || substr(t.reqdate, 1, 4) || '年_出差次数' || count(*) as entry
    from uf_kquf_workout t join requestbase r on r.id = t.requestid
    where r.isfinished = 1 and r.isdelete = 0 and t.reqman in ${people}
      and cast(substr(t.reqdate, 1, 4) as integer) >= strftime('%Y', 'now', 'localtime') - 1
    group by t.reqman, substr(t.reqdate, 1, 4)
  )`
