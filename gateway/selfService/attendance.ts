/*
 * Answers queries for a month's or a day's attendance. `dayOf` builds a single day from invented
 * punches, or from a leave, and then adds the punches that the user asked to have replaced;
 * `monthOf` runs it over the past workdays and sums up the results. The filed requests are read
 * anew for each query through `requestsOf`, so a newly submitted one shows up at once.
 */
import { num } from '../../src/flow/definition/values'
import { daysAfter, toDate, today } from '../../src/utils/dates'
import { type Call, type Endpoints, Refusal } from '../call'
import type { Record_ } from '../database'
import { numberFrom } from '../make/chance'
import { handedIn } from './filing'

/**
 * In the order of the day. `usual`, `punchAt` and the cut in `clocked` rely on these positions.
 */
const punches = ['zjssb1', 'zjsxb1', 'zjssb2', 'zjsxb2'] as const
/** The minute of the day that each punch lies within a quarter of an hour after. */
const usual = [8 * 60 + 12, 12 * 60, 13 * 60 + 12, 18 * 60]
const hours = 8
const leaveKeys: Record<string, string> = {
  婚假: 'zhjts',
  丧假: 'zsjts',
  陪产假: 'zpcjts',
  产假: 'zcjts',
  病假: 'zbjts',
  工伤假: 'zgsjts',
  年假: 'znjss',
  调休: 'ztjss',
  哺乳假: 'zbrjss',
  事假: 'zsjss2',
}

/**
 * Sunday is 0 and Saturday 6, so both leave no remainder.
 */
const isWorkday = (date: string) => toDate(date).getDay() % 6 !== 0
const two = (number: number) => String(Math.floor(number)).padStart(2, '0')
const clock = (minute: number, second: number) => `${two(minute / 60)}:${two(minute % 60)}:${two(second % 60)}`
/** Everybody forgot to sign out on this day, so that there is always a punch to replace. */
const lastWorkday = () => [-1, -2, -3].map(days => daysAfter(today(), days)).find(isWorkday)!

/** Which punch a time stands for: the morning ends at 12:44. */
const punchAt = (time: string) => punches[['10:15', '12:45', '15:45'].filter(from => time >= from).length]!

/** What the user's own requests say of his attendance. */
function requestsOf({ db, user }: Call) {
  // Leaves and replaced punches count for whoever filed them, overtime for the `workman` named in
  // the request.
  const own = (kind: 'punch' | 'leave') => handedIn(db, kind).filter(({ person }) => person === user.id)
  return { replaced: own('punch'), leaves: own('leave'), overtime: handedIn(db, 'overtime').filter(({ workman }) => workman === user.id) }
}

/** The punches that the clock took on a working day. */
function clocked(person: string, date: string): Record_ {
  const chance = (what: string) => numberFrom(person, date, what)
  // Adds 0 to 14 minutes, so an ordinary morning punch falls between 08:12 and 08:26, before
  // lateness counts from 08:30.
  const minutes = usual.map((minute, n) => minute + (chance(String(n)) % 15))
  // Six of the 48 remainders name an event; the others give undefined, an ordinary day. Today gets
  // none, as it is not over yet.
  const event =
    date === lastWorkday() ? 'forgot' : date === today() ? '' : ['forgot', 'late', 'late', 'trip', 'trip', 'absent'][chance('event') % 48]
  if (event === 'trip') return { zqjcclb: '出差' }
  if (event === 'absent') return {}
  const late = event === 'late' ? 1 + (chance('late') % 25) : 0
  if (late) minutes[0] = 8 * 60 + 30 + late
  const taken = minutes.map((minute, n) => [punches[n], clock(minute, chance(`second${n}`))]).slice(0, event === 'forgot' ? 3 : 4)
  // Punches still to come are dropped, which matters for today.
  return { ...Object.fromEntries(taken.filter(([, time]) => toDate(`${date} ${time}`) <= new Date())), late }
}

/** A day's record; `zqjyclb` says what is abnormal about it. */
function dayOf(person: string, date: string, { replaced, leaves }: ReturnType<typeof requestsOf>): Record_ {
  // These are compared as text, so the times must be written like the ones here. Only a leave that
  // covers the whole day from 08:30 to 18:00 counts.
  const leave = leaves.find(({ begintime, endtime }) => begintime <= `${date} 08:30` && `${date} 18:00` <= endtime)
  const day: Record_ = !isWorkday(date) ? { zqjcclb: '休息日' } : leave ? { zqjcclb: leave.qjlx_name } : clocked(person, date)
  for (const { qdsj, qtsj, approved } of replaced.filter(({ bkrq }) => bkrq === date)) {
    // A punch that the clock took is kept, and a request only fills a gap: 13:05 becomes `zjssb2`
    // if that is empty. It does so before approval too; only the note below differs.
    for (const time of [qdsj, qtsj].filter(Boolean)) day[punchAt(time)] ??= `${time}:00`
    day.k_DAY61 = approved ? '已补卡' : '补卡审批中'
  }
  // Rest days, leaves and trips miss nothing, and today is not judged.
  const missing = day.zqjcclb || date === today() ? 0 : punches.filter(punch => !day[punch]).length
  const zqjyclb = missing === punches.length ? '旷工' : missing ? '漏刷卡' : day.late ? `迟到${day.late}分钟` : ''
  const ends = { card_BEGIN: day.zjssb1 ?? '', card_END: day.zjsxb2 ?? '' }
  return { ...day, ...ends, duty_DATE: `${date} 00:00:00`, daynote: zqjyclb, zqjyclb, zkqjg: zqjyclb ? '异常' : '正常' }
}

function monthOf(month: string, call: Call) {
  const requests = requestsOf(call)
  // Counts 31 days from the first and drops those that run over into the next month.
  const workdays = Array.from({ length: 31 }, (_, n) => daysAfter(`${month}-01`, n)).filter(
    date => date.startsWith(month) && isWorkday(date),
  )
  // Ends with yesterday, whereas `workdays` covers the whole month, including days to come.
  const days = workdays.filter(date => date < today()).map((date): Record_ => ({ date, ...dayOf(call.user.id, date, requests) }))
  const count = (test: (day: Record_) => unknown) => days.filter(test).length
  // A day without `late`, such as a trip, compares as false and falls into no range.
  const late = (from: number, to: number) => count(day => day.late >= from && day.late <= to)
  const total = (rows: Record_[], key: string) => rows.reduce((sum, row) => sum + num(row[key]), 0)
  const overtime = (onWorkdays: boolean) =>
    total(
      requests.overtime.filter(({ beintime }) => beintime.startsWith(month) && isWorkday(beintime) === onWorkdays),
      'jbsc1',
    )
  // `within` is the beginning of a date: a month, a year, or '' for all leaves ever taken.
  const leave = (name: string, within: string) =>
    total(
      requests.leaves.filter(({ qjlx_name, begintime }) => qjlx_name === name && begintime.startsWith(within)),
      'qjss',
    )
  return {
    zycqts: workdays.length,
    zycqss: workdays.length * hours,
    zgzrts: count(day => day.zjssb1) * hours,
    zqqts: count(day => day.zqjyclb === '旷工') * hours,
    zgzrcc: count(day => day.zqjcclb === '出差') * hours,
    zgmjbts: overtime(false),
    zgzrjbss: overtime(true),
    // The stand-in knows no public holidays.
    zjjrcqts: 0,
    zfdjjjb: 0,
    zcdzt1: late(1, 5),
    zcdzt2: late(6, 15),
    zcdzt3: late(16, 30),
    ...Object.fromEntries(Object.entries(leaveKeys).map(([name, key]) => [key, leave(name, month)])),
    zsynjss: 10 * hours - leave('年假', month.slice(0, 4)),
    zsyjbss: Math.max(total(requests.overtime, 'jbsc1') - leave('调休', ''), 0),
    userKqMonthAbnoResultRespDTO: days.filter(day => day.zqjyclb).map(({ date, zqjyclb }) => ({ datum: date, zqjyclb })),
  }
}

/** The personnel system's records: made up from person and date, and changed by what the person asked for. */
export const attendance: Endpoints = {
  getUsermonthAttendInfoByNew({ month }, call) {
    if (!/^\d{6}$/.test(month)) throw new Refusal('月份不正确')
    // Puts a hyphen before the last two digits, so 202403 becomes 2024-03, the form in which dates
    // begin.
    return [monthOf(String(month).replace(/\d\d$/, '-$&'), call)]
  },
  getUserDayAttendInfoByNew({ date }, call) {
    if (!/^\d{4}-\d\d-\d\d$/.test(date)) throw new Refusal('日期不正确')
    // A day to come has no record, so the list is empty.
    return date > today() ? [] : [dayOf(call.user.id, date, requestsOf(call))]
  },
}
