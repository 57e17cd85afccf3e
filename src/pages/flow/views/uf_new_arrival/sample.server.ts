import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '净味内墙漆新品计划下月在华东上市' } }
