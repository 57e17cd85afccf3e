import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '材料进场验收，监理要求提供本批次的质量证明' } }
