import { rows } from '@gateway/lookup'

export const inspectionPoint = (point: string) =>
  rows('standard as biaozhun', 'problem as wenti', 'solution as jjcs')`from uf_bdjc_point where requestid = ${point}`
