import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '甲方选用保温装饰一体板，申请立项' } }
