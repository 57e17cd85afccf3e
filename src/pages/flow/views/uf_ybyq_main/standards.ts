import { minus, num, over } from '@/flow'
import { met, notMet, type Page } from './fields'

/** A least reflectance: a fixed one, or one that follows the lightness. */
type Minimum = number | ((lightness: number) => number)
/** From this lightness on, the least reflectance of sunlight and of near infrared. Below the last band nothing meets the standard. */
type Band = [from: number, tsr: Minimum, nir: Minimum]
interface Standard {
  bands: Band[]
  /** A lightness that equals a bound belongs to the band below it. */
  closedAbove?: true
}

/** L/100, less so much. */
const less = (margin: number) => (lightness: number) => num(minus(over(lightness, 100), margin))

const standardA = '8a8acee277aa23c10177c24c28da4849'
/** The first standard has two scales, by `ifjg`. */
const scalesOfA: Record<string, Standard> = {
  '8a8acee277d96a3b0177dcfa99d06a83': {
    bands: [
      [95, 0.8925, 0.85],
      [80, 0.6825, 0.8],
      [70, 0.5775, less(0)],
      [40, 0.42, less(0)],
    ],
  },
  '8a8acee277d96a3b0177dcfa99d06a84': {
    bands: [
      [95, 0.85, 0.85],
      [80, 0.65, 0.8],
      [70, 0.55, less(0)],
      [40, 0.4, less(0)],
    ],
  },
}
const others: Record<string, Standard> = {
  '8a8acee277aa23c10177c24c28da484a': {
    bands: [
      [95, 0.85, 0.85],
      [80, 0.65, 0.8],
      [70, 0.55, less(0)],
      [60, 0.5, less(0)],
      [40, 0.42, less(0)],
    ],
  },
  '8a8acee277aa23c10177c24c28da484b': {
    closedAbove: true,
    bands: [
      [95, 0.85, 0.8],
      [80, less(0.15), 0.8],
      [40, less(0.15), less(0)],
      [-Infinity, 0.25, 0.4],
    ],
  },
  '8a8acee277aa23c10177c24c28da484c': {
    closedAbove: true,
    bands: [
      [85, less(0.15), 0.75],
      [50, less(0.15), less(0.1)],
      [40, less(0.15), 0.4],
      [-Infinity, 0.25, 0.4],
    ],
  },
}

function meets({ bands, closedAbove }: Standard, lightness: number, tsr: number, nir: number) {
  const band = bands.find(([from]) => (closedAbove ? lightness > from : lightness >= from))
  const reaches = (value: number, least: Minimum) => value >= (typeof least === 'number' ? least : least(lightness))
  return !!band && reaches(tsr, band[1]) && reaches(nir, band[2])
}

/** Marks each measured line of special samples as meeting its test standard or not. No verdict outlives what it was given on. */
export function checkIsbz({ rows, fill, clear }: Page) {
  for (const row of rows('uf_tsyybyq')) {
    const judged = [row.jcbz, row.ifjg, row.l, row.tsr, row.nir].join()
    if (row.judged !== judged) clear('isfhbz', row)
    row.judged = judged
    const [lightness, tsr, nir] = [num(row.l), num(row.tsr), num(row.nir)]
    if (!row.jcbz || [lightness, tsr, nir].includes(0)) continue
    const standard = row.jcbz === standardA ? scalesOfA[row.ifjg] : others[row.jcbz]
    if (!standard || isNaN(lightness)) continue
    fill(meets(standard, lightness, tsr, nir) ? { isfhbz: met, isfhbz_name: '是' } : { isfhbz: notMet, isfhbz_name: '否' }, row)
  }
}
