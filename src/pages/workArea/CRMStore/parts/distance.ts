/*
 * Measures the distance between two positions given in degrees, and turns metres into the texts
 * that are shown.
 */
import type { Position } from '../../../../device/types'

const earthRadius = 6_378_137
const radians = (degrees: number) => (degrees * Math.PI) / 180

export function metresBetween(from: Position, to: Position): number {
  const [first, second] = [radians(from.latitude), radians(to.latitude)]
  // The haversine formula: sines of half the differences stay precise for points close together,
  // where an arccosine would lose digits.
  const across = Math.cos(first) * Math.cos(second) * Math.sin(radians(to.longitude - from.longitude) / 2) ** 2
  return 2 * Math.asin(Math.sqrt(Math.sin((second - first) / 2) ** 2 + across)) * earthRadius
}

/** In kilometres, with one decimal. */
export const distanceCalc = (from: Position, to: Position) => (Math.round(metresBetween(from, to) * 10) / 10_000).toFixed(1)

/** Metres as the kilometres that are shown. */
export const distanceMatch = (metres: number | null | undefined, decimals = 2) =>
  Number(metres) ? (metres! / 1000).toFixed(decimals) : '0'

/**
 * The unit changes at 1000, so 999 gives 999m and 1000 gives 1.0km.
 */
export const filterRadius = (metres = 0) => (metres >= 1000 ? `${(metres / 1000).toFixed(1)}km` : `${metres}m`)
