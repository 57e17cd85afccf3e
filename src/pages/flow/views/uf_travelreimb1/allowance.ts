import { minus, num, plus, sum, times } from '@/flow'
import { officeStaff } from '../shared/staffing'
import { absent } from './fields'

/** The travel rules count the days of one staff type by attendance, those of the other by the fares claimed. */
export const staffTypes = { byAttendance: '8a8ad02047ba48ad0147c2fa46d11af9', byFares: officeStaff }

const ranks = {
  twenty: ['8a8ad0de614a99a701614f52ea2549e8', '8a8ad099601539cf0161543d5a12757e', '8a8ad0de614a99a701614f52ea2549e7'],
  thirty: ['8a8ad0de614a99a701614f52ea2549ef', '8a8ad099601539cf0161543eeac47580', '8a8ad0de614a99a701614f52ea2549e9'],
  twentyWithoutCar: '8a8ad0de614a99a701614f5f92bf504d',
  twentyByFares: ['8a8ad0de614a99a701614f52ea2549e6', '8a8ad0de614a99a701614f5f92bf504d', '8a8ad0de614a99a701614f52ea2549e7'],
  exempt: [
    '8a8ad0de614a99a701614f52ea2549ea',
    '8a8ad0de614a99a701614f52ea2549eb',
    '8a8ad0de614a99a701614f52ea2549ec',
    '8a8ad0de614a99a701614f52ea2549ed',
    '8a8ad0de69dcbbe80169e5e9f7e55b12',
    '8a8ad0c3670634400167117f8bdb5f5e',
  ],
}
const exemptDepartment = '8a8acee2729ccd0201729d1541f804c1'

/** `yjbm` is the first-level department, `requestid` the rank's private-car record. */
type Profile = Record<'usertype' | 'yjbm' | 'rankid' | 'requestid', string>
type Day = Record<'attendinfo' | 'feebusin' | 'feesnjt', string>
const nobody: Profile = { usertype: '', yjbm: '', rankid: '', requestid: '' }

/** Yuan a day for transport in town; undefined where no limit applies. */
function dailyAllowance({ usertype, yjbm, rankid, requestid }: Profile): number | undefined {
  if (yjbm === exemptDepartment) return undefined
  if (usertype === staffTypes.byFares) return ranks.twentyByFares.includes(rankid) ? 20 : undefined
  if (ranks.exempt.includes(rankid)) return undefined
  if (usertype !== staffTypes.byAttendance) return 0
  if (ranks.thirty.includes(rankid)) return 30
  return ranks.twenty.includes(rankid) || (rankid === ranks.twentyWithoutCar && !requestid) ? 20 : 0
}

/** What the transport in town cost beyond the allowance. A day with a fare of 0 earns none. */
export function transportReduction(days: Day[], profile = nobody): string {
  const allowance = dailyAllowance(profile)
  if (allowance === undefined) return '0'
  const counts = ({ attendinfo, feesnjt }: Day) =>
    profile.usertype === staffTypes.byFares ? num(feesnjt) : attendinfo && attendinfo !== absent
  const beyond = minus(plus(sum(days, 'feebusin'), sum(days, 'feesnjt')), times(allowance, days.filter(counts).length))
  return num(beyond) > 0 ? beyond : '0'
}
