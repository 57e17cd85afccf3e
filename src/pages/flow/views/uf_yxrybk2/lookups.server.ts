import { rows } from '@gateway/lookup'

/** Counted by the date of the record, the request's own among them. */
export const replacementsThisMonth = (person: string) => rows('count(*) as cs')`
  from uf_yxrybk2 where staffname = ${person} and substr(replacedate, 1, 7) = strftime('%Y-%m', 'now', 'localtime')`
