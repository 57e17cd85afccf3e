import { inDays, optionsUnder, type Sample } from '@gateway/sample'
import { places, tripList, trips } from './trips'

export const sample: Sample = {
  main: {
    title: '接送来访客户',
    reason: '经销商来总部洽谈年度合作',
    beizhu: '共三人，有两件行李。',
    jiesongaddress: places.station,
    jstype: trips.fromStation,
    trainstation: '虹桥站',
    traintime: `${inDays(1)} 10:25`,
    trainaddress: '总部办公楼',
    airstation: '浦东机场',
    flyno: '',
    flyldtime: '',
    flysddd: '',
    flycftime: `${inDays(2)} 13:00`,
    flycfdd: '总部办公楼',
    flyqftime: `${inDays(2)} 16:10`,
    jshotel: '滨江宾馆',
    hoteljstime: `${inDays(1)} 08:30`,
    hotelsddd: '上海工厂',
    ycfwms: '送色板到三个项目现场，约需半天。',
  },
  layouts: {
    '8a8acee279ad573a0179ae9e44922265': { main: { jiesongaddress: places.airport, jstype: trips.toAirport, flycfdd: '' } },
    '8a8acee279ad573a0179ae8df7451f10': { main: { driver: '', tel: '' } },
    '8a8acee279ad573a0179ae8f77601f57': { main: { jiesongaddress: places.hotel, jstype: trips.fromHotel } },
    '8a8acee279ad573a0179b194388b5216': { main: { jiesongaddress: places.other, jstype: '' } },
  },
  others: {
    selectitem: [
      ...optionsUnder(tripList, '', {
        [places.station]: '动车站',
        [places.airport]: '机场',
        [places.hotel]: '酒店',
        [places.other]: '其他',
      }),
      ...optionsUnder(tripList, places.station, { [trips.fromStation]: '接站', [trips.toStation]: '送站' }),
      ...optionsUnder(tripList, places.airport, { [trips.fromAirport]: '接机', [trips.toAirport]: '送机' }),
      ...optionsUnder(tripList, places.hotel, { [trips.fromHotel]: '酒店接', [trips.toHotel]: '送酒店' }),
    ],
  },
}
