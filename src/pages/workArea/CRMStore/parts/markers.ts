import { circleType, markerLooks, otherCircleColor, type starRateList } from '@/config/storeMap'
import type { Position } from '@/device'
import { navigateTo } from '@/runtime'
import { searchOf } from '@/runtime/stack'

/** A province, a city or a district; the codes that don't apply are empty. */
export type Codes = Record<'provinceCode' | 'cityCode' | 'areaCode', string>

interface Located extends Position {
  id: string | number
  address?: string
  phone?: string
  /** Metres from the user. */
  distance?: number | null
}
export interface Customer extends Located, Partial<Record<(typeof starRateList)[number]['key'], string>> {
  custName: string
  /** Its stores. */
  total: number
  deptNickName?: string
  biState?: string
  /** The figure by which the list is sorted. */
  indexValue?: string | number | null
}
export interface Store extends Located {
  storeName?: string
  custName?: string
  properties?: string
  storeType?: string
}
export type CircleRow = Located & Record<'sqmc' | 'sqlx' | 'sqxxdz' | 'sqgm' | 'sqxz', string>

export interface Marker extends Store, Partial<Omit<CircleRow, keyof Located>> {
  title?: string
  iconPath: string
  width: number
  height: number
  markerType?: string
}
export interface Circle extends Marker {
  /** In metres. */
  radius: number
  color: string
  fillColor: string
  strokeWidth: number
}
/** Where a map goes. Without a `scale` it keeps the one that it has. */
export type View = Position & { scale?: number }

export const customerMarker = (row: Customer, look: 'customer' | 'nearCustomer'): Marker => ({
  ...row,
  ...markerLooks[look],
  title: row.custName,
})
export const storeMarker = (row: Store): Marker => ({ ...row, ...markerLooks.store, title: row.storeName })

export function circleMarker(row: CircleRow): Circle {
  const color = circleType.find(({ sqlx }) => sqlx === row.sqlx)?.color ?? otherCircleColor
  const names = { title: row.sqmc, storeName: row.sqmc, address: row.sqxxdz }
  return { ...row, ...markerLooks.circle, ...names, color, fillColor: color, radius: 1000, strokeWidth: 1 }
}

/** With a district's code the server wants no city's. */
export const circlesQuestion = (codes: Codes, user: object) => ({ ...codes, cityCode: codes.areaCode ? '' : codes.cityCode, ...user })

export const findMarker = (markers: Marker[], id: Marker['id']) => markers.find(marker => String(marker.id) === String(id))

export const openPage = (name: string, query: Record<string, string | number>, data?: object) =>
  navigateTo(`/pages/workArea/CRMStore/${name}?${searchOf(query)}`, data)
export const toDetail = ({ id }: Pick<Customer, 'id'>) => openPage('customerInfo', { id })
/** `mapType` tells what it shows: customers (1, without the legend of circles), stores and circles (2), or circles (3). */
export const openStoreMap = (centre: Position, mapType: '1' | '2' | '3', markers: Marker[], businessCircle: Circle[]) =>
  openPage('storeMap', { ...centre, mapType }, { markers, businessCircle })
