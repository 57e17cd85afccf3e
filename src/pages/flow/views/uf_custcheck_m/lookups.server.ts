import { rows } from '@gateway/lookup'

/** The write-off rows that name a request, the oldest first. */
export const writtenOff = (flowno: string) => rows('usedapply')`from uf_custcheck_market where flowno = ${flowno} order by rowid`
