import type { Settings } from '../../scripts/settings.mjs'
import { bookList, type Platform } from '../../src/config/travel'
import { today } from '../../src/utils/dates'
import { makeToken, readToken } from '../accounts/cipher'
import type { Call, Endpoint, Endpoints } from '../call'
import type { Database } from '../database'
import { numberFrom } from '../make/chance'
import { signedOnPage } from '../sites/systemPage'
import type { Site } from '../sites/webPage'

const platforms = bookList.flatMap<Platform>(({ list }) => list)
const longestWait = 60_000

/** A night's price in the four classes of cities, by the level of staff. */
const nights: Record<string, number[]> = { 员工级: [330, 230, 210, 190], 经理级: [450, 350, 300, 260], 总监级: [650, 500, 420, 360] }
function classOf(code: string) {
  if (/^(1101|3101|4401|4403)/.test(code)) return 0
  if (/^(33|3201|3205)/.test(code)) return 1
  return code.endsWith('0100') ? 2 : 3
}
const nightsAt = (db: Database, level: string) => nights[db.get('select objname from selectitem where id = ?', level)?.objname]

const prices = ['fjhotelprice', 'xchotelprice', 'tchotelprice', 'hzhotelprice', 'fjflightprice', 'xcflightprice', 'didicarprice']
/** The user's bills of the last months; the two newest still wait for him. */
function billsOf({ db, user }: Call) {
  const checkmanname = db.get("select objname from humres where mainstationdesc = '结算专员' order by objno")!.objname
  const date = new Date()
  return Array.from({ length: 9 }, (_, n) => {
    const billdate = today(new Date(date.getFullYear(), date.getMonth() - n, 0))
    const amount = (key: string, chance = numberFrom(user.id, billdate, key)) => (chance % 3 ? 0 : 120 + (chance % 18_000) / 10).toFixed(2)
    const amounts = Object.fromEntries(prices.map(key => [key, amount(key)]))
    const fisverification = n < 2 ? '未发起' : n < 3 ? '核销中' : '已核销'
    return { humresno: user.objno, humresname: user.objname, billdate, checkmanname, fisverification, ...amounts }
  })
}
const bills = (status: string, call: Call) => billsOf(call).filter(bill => (bill.fisverification === '未发起') === (status === '未发起'))

const addressOf =
  ({ platform }: Platform): Endpoint =>
  (_, { user, settings: { app, gateway } }) =>
    `${app.veltomoaPath}/travel/${platform}?proof=${makeToken({ objname: user.objname, until: Date.now() + longestWait }, gateway.bpmKey)}`

/** Everybody is told of himself only, whomever he names; but the price of a night is needed for a colleague, too. */
export const travel: Endpoints = {
  getTmcPlatformStat: () => Object.fromEntries(platforms.map(({ platform }) => [platform, true])),
  getCompanyCode: () => '1000',
  checkDidiRegister: () => ({ msg: '滴滴注册' }),
  checkXcRegister: () => null,
  ...Object.fromEntries(platforms.map(platform => [platform.url, addressOf(platform)])),
  unVerifyCount: (_, call) => bills('未发起', call).length,
  listVerifyPage: ({ current, size, status }, call) => bills(status, call).slice((current - 1) * size, current * size),
  getAllStandardByUserno(_, { db, user }) {
    const { level } = db.get('select extselectitemfield8 as level from humres where id = ?', user.id)!
    const [biglinecity, firstlinecity, secendlinecity, otherlinecity] = nightsAt(db, level) ?? []
    return { traffic: '实报', outbt1: 40, outbt2: 30, biglinecity, firstlinecity, secendlinecity, otherlinecity }
  },
  getChargeStandard: ({ position, city }, { db }) => nightsAt(db, String(position))?.[classOf(String(city))],
}

/** What a booking address shows here, where the platforms themselves are missing. */
export function addBooking(app: Site, { gateway }: Settings) {
  app.get('/portal/travel/:platform', context => {
    const found = platforms.find(({ platform }) => platform === context.req.param('platform'))
    const { objname, until } = readToken(context.req.query('proof') ?? '', gateway.bpmKey)
    if (!found || !(Date.now() < until)) return context.text('登录已失效，请返回后重新打开', 403)
    return context.html(signedOnPage(found.text, objname))
  })
}
