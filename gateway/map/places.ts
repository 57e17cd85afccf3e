/**
 * Turns a compact table of cities into linked objects: a city holds its districts, and each
 * district points back to its city. `cities` is parsed once when the module loads, and `areas` is
 * the same district objects in one flat list. `liesIn` follows the link from a district to its
 * city and province to compare codes. Because the links form a circle, these objects cannot go
 * through `JSON.stringify` as they are.
 */
export interface Point {
  latitude: number
  longitude: number
}
export interface Area extends Point {
  id: string
  name: string
  city: City
}
export interface City {
  id: string
  name: string
  province: { id: string; name: string }
  customers: number
  areas: Area[]
}

/** A district is its code, its name and its middle. */
const table: [province: string, city: string, customers: number, areas: string][] = [
  [
    '北京市',
    '北京市',
    1100,
    `110101 东城区 39.928 116.416, 110102 西城区 39.912 116.366, 110105 朝阳区 39.941 116.486, 110106 丰台区 39.858 116.287,
     110107 石景山区 39.906 116.223, 110108 海淀区 39.980 116.298, 110112 通州区 39.910 116.657, 110115 大兴区 39.757 116.341`,
  ],
  [
    '上海市',
    '上海市',
    760,
    `310101 黄浦区 31.231 121.484, 310104 徐汇区 31.188 121.437, 310107 普陀区 31.250 121.396, 310112 闵行区 31.113 121.382,
     310113 宝山区 31.365 121.430, 310115 浦东新区 31.211 121.584`,
  ],
  [
    '江苏省',
    '南京市',
    380,
    '320102 玄武区 32.069 118.828, 320104 秦淮区 32.019 118.795, 320105 建邺区 32.003 118.732, 320115 江宁区 31.953 118.840',
  ],
  [
    '江苏省',
    '苏州市',
    300,
    '320505 虎丘区 31.330 120.535, 320506 吴中区 31.243 120.632, 320508 姑苏区 31.316 120.617, 320571 苏州工业园区 31.324 120.723',
  ],
  [
    '浙江省',
    '杭州市',
    400,
    '330102 上城区 30.246 120.197, 330105 拱墅区 30.319 120.141, 330106 西湖区 30.269 120.090, 330109 萧山区 30.184 120.264',
  ],
  [
    '广东省',
    '广州市',
    440,
    '440104 越秀区 23.129 113.267, 440106 天河区 23.125 113.361, 440111 白云区 23.198 113.273, 440113 番禺区 22.968 113.364',
  ],
  [
    '四川省',
    '成都市',
    360,
    '510104 锦江区 30.599 104.117, 510105 青羊区 30.674 104.002, 510106 金牛区 30.721 104.052, 510107 武侯区 30.622 104.033',
  ],
]

/**
 * The codes of city and province are cut from the first district's code: 110101 gives 110100 and
 * 110000. So the text has to begin with a code, without a space before it.
 */
export const cities = table.map(([province, name, customers, areas]) => {
  // The city exists before its districts, with an empty list, so that they can refer to it.
  const city: City = {
    id: `${areas.slice(0, 4)}00`,
    name,
    province: { id: `${areas.slice(0, 2)}0000`, name: province },
    customers,
    areas: [],
  }
  // The pattern also takes the line break and indent after a comma. Within a district single
  // spaces part the four values, so a name may not contain one.
  city.areas = areas.split(/,\s*/).map(text => {
    const [id, name, latitude, longitude] = text.split(' ')
    return { id: id!, name: name!, latitude: Number(latitude), longitude: Number(longitude), city }
  })
  return city
})
export const areas = cities.flatMap(city => city.areas)

/** Whether a district is, or lies in, the place of this code. */
export const liesIn = ({ id, city }: Area, code: unknown) => code === id || code === city.id || code === city.province.id
