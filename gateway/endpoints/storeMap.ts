import { own } from '../../src/utils/own'
import { metresBetween } from '../../src/pages/workArea/CRMStore/parts/distance'
import { type Endpoints, Refusal } from '../call'
import { numberFrom } from '../make/chance'
import { type Customer, divisions, market, properties, type Store, storeTypes } from '../map/market'
import { type Area, areas, cities, liesIn, type Point } from '../map/places'

type Body = Record<string, any>

/** What lies in the place that a call names. The narrowest code counts. */
const within = <Row extends { area: Area }>(rows: Row[], { areaCode, cityCode, provinceCode }: Body) =>
  rows.filter(({ area }) => liesIn(area, areaCode || cityCode || provinceCode))
const pageOf = <Row>(rows: Row[], { current = 1, size = 10 }: Body) => rows.slice((current - 1) * size, current * size)
const count = <Row>(rows: Row[], counts: (row: Row) => boolean) => rows.filter(counts).length

/** A call without a position gets no distances. */
const nearestFirst = <Row extends Point>(rows: Row[], from: Body) =>
  rows
    .map(row => ({ ...row, distance: from.latitude ? Math.round(metresBetween(from as Point, row)) : null }))
    .sort((a, b) => a.distance! - b.distance!)

/** By `sortType`. */
const measures: Record<string, (customer: Customer) => string | number> = {
  1: ({ level }) => level,
  2: ({ sales }) => sales,
  3: ({ receivable }) => receivable,
  4: ({ stores }) => stores.length,
}
/** A is the highest level, and no figure is less than any. */
const rank = (value: string | number) => (typeof value === 'number' ? value : value ? 'DCBA'.indexOf(value) : -1)

function customersPage(body: Body) {
  const { type, code, custName = '', filterType = 3, sortType, sortRule } = body
  const found = nearestFirst(
    within(market().customers, body).filter(
      ({ area, division, custName: name }) =>
        (!code || (Number(type) === 2 ? liesIn(area, code) : division.id === code)) &&
        [3, division.centre].includes(Number(filterType)) &&
        name.includes(custName),
    ),
    body,
  )
  const measure = own(measures, sortType)
  if (measure) found.sort((a, b) => (rank(measure(a)) - rank(measure(b))) * (sortRule === 'desc' ? -1 : 1))
  const data = pageOf(found, body).map(customer => {
    const { id, custName, address, phone, latitude, longitude, distance, division, stores, shown } = customer
    const figures = { total: stores.length, indexValue: measure?.(customer) ?? '', ...shown }
    return { id, custName, address, phone, latitude, longitude, distance, deptNickName: division.name, ...figures }
  })
  return { data, total: found.length }
}

const getCustStatisticalData: Endpoints[string] = body => {
  const customers = within(market().customers, body)
  return {
    custNum: customers.length,
    retailDeptCustNum: count(customers, ({ division }) => division.centre === 1),
    vipDeptCustNum: count(customers, ({ division }) => division.centre === 2),
    storesNum: within(market().stores, body).length,
    businessDistrictNum: within(market().circles, body).length,
  }
}

/** Customers, or with `type` 2 their stores. A province is parted into cities, a city into districts. */
const getCustDistributionData: Endpoints[string] = body => {
  const customers = within(market().customers, body)
  const sum = (belongs: (customer: Customer) => boolean) =>
    customers.filter(belongs).reduce((sum, { stores }) => sum + (Number(body.type) === 2 ? stores.length : 1), 0)
  const ofCentre = (centre: number) =>
    divisions
      .filter(division => division.centre === centre)
      .map(({ id, name }) => ({ divisionId: id, divisionName: name, amount: sum(({ division }) => division.id === id) }))
      .filter(({ amount }) => amount)
  const areaList = (body.cityCode || body.areaCode ? areas : cities)
    .map(({ id, name }) => ({ areaCode: id, areaName: name, amount: sum(({ area }) => liesIn(area, id)) }))
    .filter(({ amount }) => amount)
  return { lsDivisionList: ofCentre(1), dkhDivisionList: ofCentre(2), areaList }
}

/** The stores of a customer or of a place, on one tab. */
const storesOf = (body: Body): Store[] =>
  (body.custId ? market().stores.filter(({ custId }) => custId === body.custId) : within(market().stores, body)).filter(
    ({ property }) => !Number(body.type) || property === Number(body.type),
  )

const storesPage: Endpoints[string] = body => {
  const { storeName = '', storeTypeId } = body
  const found = storesOf(body).filter(store => store.storeName.includes(storeName) && (!storeTypeId || store.kind.id === storeTypeId))
  return pageOf(nearestFirst(found, body), body).map(({ kind, property, ...store }) => ({
    ...store,
    area: store.area.name,
    properties: properties[property],
    storeType: kind.name,
  }))
}

const getCustInfoByCustId: Endpoints[string] = ({ custId }) => {
  const customer = market().customers.find(({ id }) => id === custId)
  if (!customer) throw new Refusal('未找到该客户')
  const { custName, custCode, phone, address, latitude, longitude, stores } = customer
  const [total, zyTotal, jmTotal] = properties.map((_, type) => count(stores, ({ property }) => !type || property === type))
  return { custName, custCode, phone, address, latitude, longitude, total, zyTotal, jmTotal }
}

const getCityGdpAndEpidemicInfo: Endpoints[string] = body => {
  const districts = areas.filter(area => within([{ area }], body).length)
  const sum = (least: number, name: string) => districts.reduce((sum, { id }) => sum + least + (numberFrom(id, name) % (2 * least)), 0)
  const risks = within(market().risks, body)
  const highRiskNum = count(risks, ({ riskType }) => riskType === 'H')
  return { gdp: sum(1800, 'gdp'), population: sum(110, 'people'), highRiskNum, lowRiskNum: risks.length - highRiskNum }
}

const getProvinceInfo: Endpoints[string] = () =>
  [...new Map(cities.map(({ province }) => [province.id, province])).values()].map(province => ({
    ...province,
    children: cities
      .filter(city => city.province.id === province.id)
      .map(({ id, name, areas }) => ({ id, name, children: areas.map(({ id, name }) => ({ id, name })) })),
  }))

/** The cities of the province in which a district lies. */
const getCityInfoByCode: Endpoints[string] = ({ cityCode }) => {
  const here = areas.find(area => liesIn(area, cityCode))?.city
  return cities
    .filter(({ province }) => province.id === here?.province.id)
    .map(city => ({ cityCode: city.id, cityName: city.name, current: city === here ? '1' : '0', provinceCode: city.province.id }))
}

const addRecord: Endpoints[string] = ({ pageAddress, applicationCategory, extensionField1, remark }, { db, user }) => {
  db.define('create table if not exists pagevisit (person text, page text, category text, value text, remark text, visited text)')
  const texts = [pageAddress, applicationCategory, extensionField1, remark].map(String)
  db.run("insert into pagevisit values (?, ?, ?, ?, ?, datetime('now', 'localtime'))", user.id, ...texts)
}

export const storeMap: Endpoints = {
  addRecord,
  getProvinceInfo,
  getCityInfoByCode,
  getCityGdpAndEpidemicInfo,
  getCityEpidemicSituation(body) {
    const found = within(market().risks, body)
    return {
      total: found.length,
      data: pageOf(found, body).map(({ area, ...risk }) => ({ ...risk, city: area.city.name, area: area.name })),
    }
  },
  getBusinessAreaByCityAndArea: body =>
    nearestFirst(within(market().circles, body), body).map(({ area, address, ...circle }) => ({
      ...circle,
      area: area.name,
      sqxxdz: address,
    })),
  getCustStatisticalData,
  getCustDistributionData,
  getCustDataPage: body => customersPage(body).data,
  getCustDataPageByNew: customersPage,
  getCustInfoByCustId,
  getCustStoreTypeNum: body => properties.map((storeProperty, type) => ({ storeProperty, type, num: storesOf({ ...body, type }).length })),
  getCustStorePropertyNum(body) {
    const stores = storesOf(body)
    return storeTypes
      .map(({ id, name }) => ({ storeType: id, name, num: count(stores, ({ kind }) => kind.id === id) }))
      .filter(({ num }) => num)
  },
  getCustStoresDataPage: storesPage,
  getCustStoresByCustId: storesPage,
}
