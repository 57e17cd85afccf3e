import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '所在建材市场拆迁，门店无法继续经营' } }
