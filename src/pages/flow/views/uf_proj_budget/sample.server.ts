import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '按中标清单编制材料及人工预算' } }
