import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '下月在建材市场入口和两条公交线路投放广告。' } }
