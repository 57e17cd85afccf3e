import { expect, it } from 'vitest'
import { daysAfter } from '@/flow'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const question = '请确认公司名称是否选择正确？'
const refused = () => Promise.reject(new Error('refused'))
const weekdays = (date: string) => Number(new Date(date).getUTCDay() % 6 !== 0)
const only =
  (...dates: string[]) =>
  (date: string) =>
    dates.includes(date) ? '1' : ''
const calendar = {
  serverTime: () => '2024-05-06 14:03:07',
  daysLater: (time: string, days: number) => daysAfter(time, days) + time.slice(10),
  isWorkday: weekdays,
}
const open = (lookups: object, confirms = true) =>
  openLayout(form, '8a8ad0de6219b9240162227891587720', { main: { asofdate: '2020-01-01' }, lookups: { ...calendar, ...lookups }, confirms })

it.each([
  ['from a Monday', {}, '2024-05-09'],
  ['from a Wednesday', { serverTime: () => '2024-05-08 09:00:00' }, '2024-05-13'],
  ['from a Saturday', { serverTime: () => '2024-05-11 09:00:00' }, '2024-05-16'],
  ['with two working days in 31', { isWorkday: only('2024-05-20', '2024-06-05', '2024-06-06') }, '2024-06-05'],
  ['without any', { isWorkday: only() }, ''],
  [
    'past a day that the server refuses to tell',
    { isWorkday: (date: string) => (date === '2024-05-07' ? refused() : weekdays(date)) },
    '2024-05-10',
  ],
])('saves the fourth working day %s', async (_, lookups, asofdate) => {
  const { submit, said, saved } = await open(lookups)
  expect([await submit(), said]).toEqual([true, [question]])
  expect(saved[0]![0]!.columns).toContainEqual(expect.objectContaining({ asofdate }))
})

it.each([
  ['the time is refused', { serverTime: refused }],
  ['a date is empty', { daysLater: () => '' }],
  ['the calendar does not reply', { isWorkday: () => Promise.reject(silence) }],
])('asks and changes nothing when %s', async (_, lookups) => {
  const { submit, said, formData } = await open(lookups)
  expect([await submit(), said, formData.asofdate]).toEqual([false, [], '2020-01-01'])
})

it('leaves the stored date when the calendar refuses every day', async () => {
  const { submit, said, saved } = await open({ isWorkday: refused })
  expect([await submit(), said, saved]).toEqual([true, [question], []])
})

it('keeps the date but saves nothing when the approver cancels', async () => {
  const { submit, saved, formData } = await open({}, false)
  expect([await submit(), saved, formData.asofdate]).toEqual([false, [], '2024-05-09'])
})
