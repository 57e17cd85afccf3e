import { value } from '@gateway/lookup'

export const daysLater = (time: string, days: number) => value`select datetime(${time}, ${days} || ' days')`
/** 1 for a working day of the company's calendar. */
export const isWorkday = (date: string) => value`select f_getWorkday(${date})`
