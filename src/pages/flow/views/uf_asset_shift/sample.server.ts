import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { assetname: '高速分散机', reason: '车间布局调整' } }
