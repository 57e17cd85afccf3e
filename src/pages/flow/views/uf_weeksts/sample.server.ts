import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '本周走访经销商八家，新签工程项目两个' } }
