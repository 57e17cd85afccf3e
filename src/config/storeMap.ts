/*
 * Fixed looks and choices for a map of customers: picture addresses built from
 * `appConfig.assetsPath` at import, marker sizes, circle colours, and the lists for ratings and
 * sorting.
 */
import { appConfig } from '.'

/** The people who may open a customer's report in the test environment. */
export const systemWhiteList: string[] = []

const picture = (file: string) => `${appConfig.assetsPath}/${file}.svg`
export const mapPictures = { store: picture('store'), area: picture('area'), full: picture('full') }

/** How each kind of marker is drawn. */
export const markerLooks = {
  nearCustomer: { iconPath: picture('marker'), width: 25, height: 40 },
  circle: { markerType: '1', iconPath: picture('marker2'), width: 30, height: 30 },
  store: { markerType: '2', iconPath: picture('store_location'), width: 25, height: 40 },
  customer: { markerType: '3', iconPath: picture('cust_location'), width: 40, height: 40 },
}

/** The kinds of business circles, with their names in the legend. */
export const circleType = [
  { sqlx: '大型建材商圈', name: '大型', color: '#e54d4233', legend: '#e54d42' },
  { sqlx: '大型室内家居卖场', name: '室内大型', color: '#2c6dff33', legend: '#6a5cff' },
  { sqlx: '中型建材商圈', name: '中型', color: '#15baff33', legend: '#15baff' },
  { sqlx: '一般建材商圈', name: '一般', color: '#f7ce4865', legend: '#f7ce48' },
]
/**
 * The last two hex digits are the opacity: 33 is 51 of 255, a fifth, so the map shows through.
 */
export const otherCircleColor = '#15baff33'

export const starRateList = [
  { name: '合同完成率', key: 'yearContractCompletionRate' },
  { name: '月累计合同完成率', key: 'contractCompletionRate' },
  { name: '是否未逾期', key: 'overdue' },
  { name: '毛利率', key: 'grossProfitMargin' },
  { name: '净利率', key: 'netNterestRate' },
] as const

/**
 * The numbers do not follow the order of the list, so an entry has to be told by its `sortType`,
 * not its position. Distance is the one with an empty `sortType`.
 */
export const sortTypeList = [
  { name: '距离优先', sortType: '', hideRule: true },
  { name: '客户等级', sortType: '1' },
  { name: '网点', sortType: '4' },
  { name: '销量', sortType: '2' },
  { name: '应收', sortType: '3' },
]
