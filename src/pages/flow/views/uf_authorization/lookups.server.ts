import { rows } from '@gateway/lookup'

/** The signings of a letter, deleted ones too. */
export const anySignature = (flowno: string) => rows('isfinish', 'signid', 'signrtncode', 'persigncode')`
  from electrsigninfo where htcano = ${flowno} order by rowid`
