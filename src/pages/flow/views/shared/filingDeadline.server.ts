import { value } from '@gateway/lookup'
import { inDays } from '@gateway/sample'

/** The second working day of the month after a date; nothing for what is no date. */
export const secondWorkday = (date: string) => value`
  select f_getWorkday_endWorkday(first, 2, '0', '1')
  from (select date(${date}, 'start of month', '+1 month') as first) where first is not null`

/** A day whose month has closed, whatever today is. */
export const closedDay = inDays(-70)
