const two = (n: number) => String(n).padStart(2, '0')

/** Reads a time, a date, or a text such as "2024-03-05 09:07", always in local time. */
export function toDate(time: number | string | Date): Date {
  if (typeof time !== 'string') return new Date(time)
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = time.split(/\D+/).filter(Boolean).map(Number)
  return new Date(year, month - 1, day, hour, minute, second)
}

/** "yyyy-MM-dd hh:mm:ss" and parts of it; a single letter gives the number without a leading zero. */
export function formatDate(time: number | string | Date, pattern: string): string {
  const date = toDate(time)
  const parts: Record<string, number> = {
    M: date.getMonth() + 1,
    d: date.getDate(),
    h: date.getHours(),
    m: date.getMinutes(),
    s: date.getSeconds(),
  }
  let text = pattern.replace(/y+/, run => String(date.getFullYear()).slice(4 - run.length))
  for (const letter in parts) text = text.replace(new RegExp(`${letter}+`), run => (run.length > 1 ? two : String)(parts[letter]!))
  return text
}

export const today = (at: number | Date = new Date()) => formatDate(at, 'yyyy-MM-dd')
export const now = (at: number | Date = new Date()) => formatDate(at, 'yyyy-MM-dd hh:mm:ss')

/** The date so many days later; '' when one of the two is missing. */
export function daysAfter(date: string, days: number) {
  const [year, month, day] = date.slice(0, 10).split('-').map(Number) as [number, number, number]
  const at = new Date(year, month - 1, day + days)
  return isNaN(at.getTime()) ? '' : today(at)
}
/** Whole days from one date to another; no number when one is missing, so that no comparison holds. */
export const daysBetween = (from: string, to: string) => Math.trunc((onTheClock(to) - onTheClock(from)) / 86_400_000)
/** Read without a time zone, so that every day has 24 hours. */
export function onTheClock(date: string) {
  const [year = NaN, month = NaN, day = NaN, ...time] = date.match(/\d+/g)?.map(Number) ?? []
  return Date.UTC(year, month - 1, day, ...time.slice(0, 3))
}

/** The date so many days back: it has no time, and nothing is begun by it, whatever the name says. */
export const InitDateTime = (days: number) => daysAfter(today(), -days)
