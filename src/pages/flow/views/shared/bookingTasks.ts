import type { Holds, Page } from '@/flow'
import type * as lookups from './bookingTasks.server'

type Task = [source: 'fj' | 'xc' | 'didi', pushtype: 'flight' | 'hotel' | 'car']
type Booking = Holds<'flowno'> & Pick<Page<{}, Pick<typeof lookups, 'addBookingTask'>>, 'updateList'>

/** Records what the travel platforms may book for a request: all tasks or none, and each only once. */
export const recordBookingTasks =
  (flowtype: 'jpbg' | 'xcjh', ...tasks: Task[]) =>
  ({ formData, updateList }: Booking) =>
    updateList(ask => tasks.map(([source, pushtype]) => ask.addBookingTask(formData.flowno, source, pushtype, flowtype)))
