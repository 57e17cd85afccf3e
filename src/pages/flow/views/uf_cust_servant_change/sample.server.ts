import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '原业务代表调往其他区域' } }
