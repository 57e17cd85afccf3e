import { type Holds, onAnyFailure, type Page } from '@/flow'
import type * as lookups from './bookingTasks.server'

type Task = [source: 'fj' | 'xc' | 'didi', pushtype: 'flight' | 'hotel' | 'car']
type Booking = Holds<'flowno'> & Pick<Page<{}, Pick<typeof lookups, 'addBookingTask' | 'earlierTask'>>, 'value' | 'updateList'>

/** Records what the travel platforms may book for a request: all tasks or none, and none for a number that has any already. */
export const recordBookingTasks =
  (flowtype: 'jpbg' | 'xcjh', ...tasks: Task[]) =>
  async ({ formData: { flowno }, value, updateList }: Booking) => {
    if (await onAnyFailure(value.earlierTask(flowno), '')) return
    await updateList(ask => tasks.map(([source, pushtype]) => ask.addBookingTask(flowno, source, pushtype, flowtype)))
  }
