import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '核实报备项目的现场情况' } }
