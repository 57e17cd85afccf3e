import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '项目已中标，申请签订供货合同' } }
