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

/** The date so many days back. */
export function InitDateTime(days: number): string {
  const date = new Date()
  date.setDate(date.getDate() - days)
  return formatDate(date, 'yyyy-MM-dd')
}
