import { expect, test } from 'vitest'
import { isReserved } from './reserved'

const slot = (range: string) => {
  const [startTime, endTime] = range.split('-') as [string, string]
  return { startTime, endTime }
}
test.each([
  ['09:00-10:00', ['09:30-10:00', '08:45-09:15'], ['10:00-10:30', '08:30-09:00']],
  ['22:00-02:00', ['23:00-23:30', '01:00-01:30', '23:30-00:00'], ['02:00-02:30', '21:30-22:00']],
  ['08:00-08:00', ['00:00-00:30', '08:00-08:30', '23:30-00:00'], []],
])('a booking %s', (booking, reserved, free) => {
  const found = (range: string) => isReserved(slot(range), [slot(booking)])
  expect([reserved.filter(found), free.filter(found)]).toEqual([reserved, []])
})
