import { optionsUnder } from '@gateway/sample'
import { lists } from './ids'

/** Two sample provinces with their cities. */
export const anhuiAndJiangxi = [
  ...optionsUnder(lists.areas, '', { anhui: '安徽省', jiangxi: '江西省' }),
  ...optionsUnder(lists.areas, 'anhui', { hefei: '合肥市', wuhu: '芜湖市' }),
  ...optionsUnder(lists.areas, 'jiangxi', { nanchang: '南昌市', jiujiang: '九江市' }),
]
