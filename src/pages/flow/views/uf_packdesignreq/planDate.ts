import { daysAfter } from '@/flow'
import type { Page } from './fields'

const isWeekend = (date: string) => new Date(`${date}T00:00`).getDay() % 6 === 0

/** The date so many working days later, or earlier. Holidays count as working days. */
function plandateadd(date: string, workdays: number): string {
  let day = daysAfter(date, 0)
  for (let left = Math.abs(workdays); left > 0; left -= Number(!isWeekend(day))) day = daysAfter(day, Math.sign(workdays))
  return day
}

/** From which cycle on the designer is reminded how many working days ahead. */
const reminders = [
  { from: 21, ahead: 7 },
  { from: 11, ahead: 5 },
  { from: 5, ahead: 2 },
]

/** Plans a request once, and anew after a return. The dates are stored at once: they hold whether or not it is submitted now. */
export async function firstFun({ formData, returned, waits, updateList }: Page) {
  const { receivedate, finalcycle } = formData
  const cycle = /^\d{1,4}$/.test(finalcycle) ? Number(finalcycle) : undefined
  const plandate = cycle === undefined ? '' : plandateadd(receivedate, cycle)
  if (!returned && (formData.plandate || !plandate)) return
  const ahead = reminders.find(({ from }) => cycle! >= from)?.ahead
  const reminddate = ahead && plandate ? plandateadd(plandate, -ahead) : ''
  if ((plandate === formData.plandate && reminddate === formData.reminddate) || !(await waits())) return
  // Both or none: a request that has its plan date is never planned again. After a return, a short cycle takes the reminder away, and none both.
  await updateList(ask => [ask.planDate(plandate), ...(reminddate || returned ? [ask.remindDate(reminddate)] : [])])
  formData.plandate = plandate
  // Else the former one would look like a colleague's change.
  if (returned) formData.reminddate = reminddate
}
