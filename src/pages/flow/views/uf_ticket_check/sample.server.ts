import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    redate: inDays(-1),
    departure: '上海',
    termini: '法兰克福',
    flightdate: inDays(20),
    flighttime: '13:05',
    flightcom: '中国国际航空',
    price: 6850,
    fate: 21,
    summary: '参加欧洲涂料展，并拜访助剂供应商',
  },
}
