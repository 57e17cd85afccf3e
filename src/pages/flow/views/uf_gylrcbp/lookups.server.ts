import { rows } from '@gateway/lookup'
import { orderedByText } from './passages'

/** The ranks of a passage; in all but one they are a letter and a number, and P9 comes before P10. */
export const ranks = (passage: string) => rows('id', 'objname')`
  from selectitem where pid = ${passage}
  order by case when pid = ${orderedByText} then 0 else cast(substr(objname, 2) as real) end, objname`
