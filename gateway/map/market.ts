import { numberFrom, oneOf } from '../make/chance'
import { type Area, areas, cities, type Point } from './places'

export interface Division {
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

const share = (...seed: string[]) => (numberFrom(...seed, 'share') % 10_000) / 10_000

/** Somewhere around a point, more often near it than far from it. */
function spot(area: Area, around: Point, degrees: number, id: string) {
  const [angle, reach] = [share(id, 'angle') * 2 * Math.PI, degrees * share(id, 'reach') ** 0.7]
  return {
    id,
    area,
    latitude: Number((around.latitude + reach * Math.sin(angle)).toFixed(6)),
    longitude: Number((around.longitude + reach * Math.cos(angle) * 1.2).toFixed(6)),
    address: `${area.city.name}${area.name}${oneOf(streets, id, 'street')}${1 + (numberFrom(id, 'house') % 480)}号`,
    phone: `1990000${String(numberFrom(id, 'phone') % 10_000).padStart(4, '0')}`,
  }
}

function makeCustomer(area: Area, id: string) {
  const sign = oneOf(firstSigns, id, 'first') + oneOf(secondSigns, id, 'second')
  const custName = area.city.name.slice(0, -1) + sign + oneOf(trades, id, 'trade')
  const place = spot(area, area, 0.05, id)
  // Most have a shop or two; a few are chains.
  const count = share(id, 'chain') < 0.01 ? 21 + (numberFrom(id) % 12) : oneOf([0, 1, 1, 1, 2, 2, 3, 5], id, 'stores')
  const stores = Array.from({ length: count }, (_, n) => {
    const store = spot(area, place, 0.025, `${id}-${n + 1}`)
    const kind = oneOf(storeTypes, store.id, 'kind')
    const storeName = `${sign}涂料${oneOf(streets, store.id, 'street')}${kind.name}`
    return { ...store, custId: id, custName, storeName, kind, property: oneOf([1, 2, 2], store.id, 'property') }
  })
  const known = share(id, 'known') > 0.06
  const met = (name: string) => (share(id, name) < 0.7 ? '1' : '0')
  return {
    ...place,
    custName,
    custCode: `C${id}`,
    division: divisions[Math.floor(share(id, 'division') ** 1.3 * divisions.length)]!,
    stores,
    /** A new customer has none of these figures yet. */
    level: known ? oneOf(words('A B B C C C D'), id, 'level') : '',
    sales: known ? 20_000 + (numberFrom(id, 'sales') % 4_000_000) : '',
    receivable: known ? 1000 + (numberFrom(id, 'receivable') % 600_000) : '',
    shown: {
      biState: known ? oneOf(words('正常 正常 正常 增长 预警'), id, 'state') : '新客户',
      yearContractCompletionRate: met('year'),
      contractCompletionRate: met('month'),
      overdue: met('overdue'),
      grossProfitMargin: met('gross'),
      netNterestRate: met('net'),
    },
  }
}

function makeMarket() {
  const customers = cities.flatMap(city =>
    Array.from({ length: city.customers }, (_, n) => {
      const id = city.id.slice(0, 4) + String(n + 1).padStart(4, '0')
      return makeCustomer(city.areas[Math.floor(share(id, 'area') ** 1.2 * city.areas.length)]!, id)
    }),
  )
  const circles = areas.flatMap(area =>
    circleKinds.map(([sqlx, name, sqgm], n) => {
      const place = spot(area, area, 0.045, `sq${area.id}${n}`)
      return {
        ...place,
        sqmc: area.name.replace(/区$/, '') + name,
        sqlx,
        sqgm,
        sqxz: oneOf(['批发为主', '零售为主', '批零兼营'], place.id),
      }
    }),
  )
  const risks = areas.flatMap(area =>
    Array.from({ length: numberFrom(area.id, 'risks') % 9 }, (_, n) => ({
      area,
      detailAddress: `${spot(area, area, 0, `risk${area.id}${n}`).address}院`,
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
