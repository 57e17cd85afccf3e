/** A part of a day; times as "09:30". */
export interface Slot {
  startTime: string
  endTime: string
}

/** A range that does not start before its end runs over midnight. */
const parts = ({ startTime, endTime }: Slot): [string, string][] =>
  startTime < endTime
    ? [[startTime, endTime]]
    : [
        [startTime, '24:00'],
        ['00:00', endTime],
      ]

/** Whether a booking takes some of the slot; ranges that only touch leave each other free. */
export const isReserved = (slot: Slot, bookings: Slot[] = []) =>
  bookings.some(booking => parts(booking).some(([from, to]) => parts(slot).some(([start, end]) => from < end && start < to)))
