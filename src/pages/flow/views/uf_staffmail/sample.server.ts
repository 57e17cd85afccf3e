import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '建议为夜班员工增开一趟班车' } }
