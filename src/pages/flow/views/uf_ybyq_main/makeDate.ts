import { askAnew, daysAfter, num, onAnyFailure, whole } from '@/flow'
import type { Page } from './fields'

const mostDays = 100
const isSunday = (day: string) => new Date(`${day}T00:00`).getDay() === 0

/** Takes over the request's state and shows in place of its text the day on which the samples will be made. */
export async function showMakeDate(page: Page) {
  const { formData, find, fill } = page
  const [record] = (await askAnew(page, 'ybstate', onAnyFailure(find.sampleRequest(formData.spnum), undefined), formData)) ?? []
  if (!record) return
  fill({ ybstate: record.state, ybstate_name: record.state })

  let day = daysAfter(record.signdate, 0)
  if (!day) return
  let left = whole(record.makedate)
  let holidays = 0
  for (let step = 0; left > 0 && step < mostDays; step++) {
    if (!isSunday(day)) {
      // A day of which the server tells nothing is judged like the last one.
      const [answer] = await onAnyFailure(find.holidayCount(day), [])
      if (answer) holidays = num(answer.count)
      if (!holidays) left--
    }
    if (left > 0) day = daysAfter(day, 1)
  }
  formData.ybstate_name = day
}
