/*
 * Invents a market of customers, their stores, trade circles and risk addresses around the
 * districts in `places`. Everything random comes from `diceFor`, a generator seeded by an id, so
 * the same id leads to the same throws. `makeMarket` gives each customer dice of its own and uses
 * one further set for circles and risks, while `spot` turns throws into a position, an address and
 * a phone number. `market` keeps the first result in a module variable and hands that same object
 * to every caller.
 */
import { numberFrom } from '../make/chance'
import { type Area, areas, cities, type City, type Point } from './places'

interface Division {
  id: string
  name: string
  /** 1 retail, 2 key accounts. */
  centre: 1 | 2
}
export const divisions: Division[] = [
  ...['零售12部', '零售1部', '零售2部', '零售3部', '新零售渠道拓展事业部'].map((name, n) => ({ id: `ls${n}`, name, centre: 1 as const })),
  ...['大客户1部', '大客户2部', '战略地产部'].map((name, n) => ({ id: `dkh${n}`, name, centre: 2 as const })),
]
/** By the number that requests send as `type`. */
export const properties = ['全部', '直营', '加盟']
export const storeTypes = ['旗舰店', '专卖店', '社区店', '店中店', '工程服务站'].map((name, n) => ({ id: `type${n + 1}`, name }))

const words = (text: string) => text.split(' ')
const firstSigns = words('安 宏 盛 华 锦 恒 瑞 鑫 永 嘉 泰 德 隆 昌 汇 新 万 东 利 佳')
const secondSigns = words('居 达 源 美 彩 丰 和 信 诚 景 辉 艺 邦 悦 成 通 筑 家 雅 兴')
const trades = words('建材经营部 装饰工程有限公司 涂料商行 家居建材有限公司 五金油漆店 建筑装饰有限公司')
const streets = words('建设路 人民路 学院路 朝晖街 迎宾大道 长安街 振兴路 滨河路 文化路 工业大道 新华街 光明路')
const circleKinds = [
  ['大型建材商圈', '国际建材城', '300家以上'],
  ['大型室内家居卖场', '家居广场', '200家以上'],
  ['中型建材商圈', '装饰材料市场', '100至200家'],
  ['一般建材商圈', '建材街', '100家以下'],
] as const

/** Throws that are the same for the same id, and much quicker than a hash for each. */
function diceFor(id: string) {
  // The remainder plus 1 keeps the state off 0, where multiplying would leave it for good. The
  // state stays below 2_147_483_647, so `share` stays below 1 and `oneOf` never picks past the end
  // of a list. The products stay under 2 ** 53 and are therefore exact.
  let state = (numberFrom(id) % 2_147_483_646) + 1
  const share = () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647
  const below = (limit: number) => Math.floor(share() * limit)
  /** With a `lean` above 1 the first ones come more often. */
  const oneOf = <X>(list: readonly X[], lean = 1) => list[Math.floor(share() ** lean * list.length)]!
  return { share, below, oneOf }
}
type Dice = ReturnType<typeof diceFor>

/** Somewhere around a point, more often near it than far from it. */
function spot({ share, below, oneOf }: Dice, area: Area, around: Point, degrees: number) {
  // The reach is at most `degrees`: a throw of 0.5 gives about 0.62 of it. East to west it is
  // stretched by 1.2, since a degree of longitude is shorter on the ground than one of latitude.
  const [angle, reach] = [share() * 2 * Math.PI, degrees * share() ** 0.7]
  return {
    area,
    latitude: Math.round((around.latitude + reach * Math.sin(angle)) * 1e6) / 1e6,
    longitude: Math.round((around.longitude + reach * Math.cos(angle) * 1.2) * 1e6) / 1e6,
    address: `${area.city.name}${area.name}${oneOf(streets)}${1 + below(480)}号`,
    phone: `1990000${1000 + below(9000)}`,
  }
}

function makeCustomer(city: City, id: string) {
  // All throws for a customer come from this one sequence, so their order is part of the result: a
  // throw added or moved changes everything drawn after it.
  const dice = diceFor(id)
  const { share, below, oneOf } = dice
  const area = oneOf(city.areas, 1.2)
  const sign = oneOf(firstSigns) + oneOf(secondSigns)
  const custName = city.name.slice(0, -1) + sign + oneOf(trades)
  const place = spot(dice, area, area, 0.05)
  // Most have a shop or two; a few are chains.
  const count = share() < 0.01 ? 21 + below(12) : oneOf([0, 0, 1, 1, 1, 1, 2, 4])
  const stores = Array.from({ length: count }, (_, n) => {
    const kind = oneOf(storeTypes)
    const storeName = `${sign}涂料${oneOf(streets)}${kind.name}`
    // The store is placed around the customer's own spot, not the middle of the district.
    // `property` is an index into `properties`, with 2 twice as likely as 1.
    return { id: `${id}-${n + 1}`, custId: id, custName, storeName, kind, property: oneOf([1, 2, 2]), ...spot(dice, area, place, 0.025) }
  })
  const known = share() > 0.06
  const met = () => (share() < 0.7 ? '1' : '0')
  return {
    id,
    custName,
    custCode: `C${id}`,
    division: oneOf(divisions, 1.3),
    stores,
    /** A new customer has none of these figures yet. */
    level: known ? oneOf(['A', 'B', 'B', 'C', 'C', 'C', 'D']) : '',
    sales: known ? 20_000 + below(4_000_000) : '',
    receivable: known ? 1000 + below(600_000) : '',
    shown: {
      biState: known ? oneOf(['正常', '增长', '预警'], 2) : '新客户',
      yearContractCompletionRate: met(),
      contractCompletionRate: met(),
      overdue: met(),
      grossProfitMargin: met(),
      netNterestRate: met(),
    },
    ...place,
  }
}

function makeMarket() {
  // An id is the first four digits of the city's code and a running number, such as 11010001 for
  // the first customer in Beijing. Four digits keep ids of equal length up to 9999 customers a
  // city.
  const customers = cities.flatMap(city =>
    Array.from({ length: city.customers }, (_, n) => makeCustomer(city, city.id.slice(0, 4) + String(n + 1).padStart(4, '0'))),
  )
  const dice = diceFor('market')
  const circles = areas.flatMap(area =>
    circleKinds.map(([sqlx, name, sqgm], n) => ({
      id: `sq${area.id}${n}`,
      sqmc: area.name.replace(/区$/, '') + name,
      sqlx,
      sqgm,
      sqxz: dice.oneOf(['批发为主', '零售为主', '批零兼营']),
      ...spot(dice, area, area, 0.045),
    })),
  )
  // A district gets 0 to 8 risks, and the fourth and the eighth are 'H'. Only the address of the
  // spot is used, hence the reach of 0.
  const risks = areas.flatMap(area =>
    Array.from({ length: dice.below(9) }, (_, n) => ({
      area,
      detailAddress: `${spot(dice, area, area, 0).address}院`,
      riskType: n % 4 === 3 ? 'H' : 'L',
    })),
  )
  return { customers, stores: customers.flatMap(({ stores }) => stores), circles, risks }
}
export type Customer = ReturnType<typeof makeCustomer>
export type Store = Customer['stores'][number]

let made: ReturnType<typeof makeMarket> | undefined
/** Nobody changes these, so they need no tables: they are made, always alike, when the first map asks. */
export const market = () => (made ??= makeMarket())
