import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '承包方式由包工包料改为清包工' } }
