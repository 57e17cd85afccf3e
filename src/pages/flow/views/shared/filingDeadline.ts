import { onRefusalOnly, type Page } from '@/flow'
import type * as lookups from './filingDeadline.server'

type Dated = Pick<Page<{}, Pick<typeof lookups, 'secondWorkday'>>, 'value' | 'valueList' | 'refuse' | 'alert'>

interface Telling {
  /** The words after the deadline. */
  demand: string
  /** Every late row is told, or only the first. */
  told: 'each' | 'first'
}

export const tooLate = (deadline: string, demand: string) => `对不起，流程无法提交，请在下一个月的第二个工作日${deadline}${demand}`
export const noDate = '日期获取错误'
export const monthOf = (date: string) => date.slice(0, 7)

/**
 * A month's attendance closes on the second working day of the next. Gives for each date the deadline that it missed,
 * `''` where that could not be read, and nothing where it is in time. Clock and calendar are the server's.
 */
export async function missedDeadlines(
  { value }: Pick<Dated, 'value'>,
  dates: string[],
  deadlinesOf: (days: string[]) => Promise<string[]>,
) {
  if (!dates.length) return []
  const today = await onRefusalOnly(value.serverDate(), '')
  if (!today) return ['']
  const earlier = dates.filter(date => monthOf(date) < monthOf(today))
  const deadlines = await onRefusalOnly(deadlinesOf(earlier.map(date => date.slice(0, 10))), [])
  return dates.map(date => {
    if (!earlier.includes(date)) return undefined
    const deadline = deadlines[earlier.indexOf(date)] ?? ''
    return today > deadline ? deadline : undefined
  })
}

/** Refuses rows, given by their dates, whose month has closed. */
export async function filingDeadline(page: Dated, dates: string[], { demand, told }: Telling) {
  const all = await missedDeadlines(page, dates, days => page.valueList(ask => days.map(day => ask.secondWorkday(day))))
  const missed = all.filter(deadline => deadline !== undefined)
  if (missed.includes('')) page.refuse(noDate, 'alert')
  const messages = missed.slice(0, told === 'first' ? 1 : undefined).map(deadline => tooLate(deadline, demand))
  const last = messages.pop()
  for (const message of messages) page.alert(message)
  if (last) page.refuse(last, 'alert')
}
