import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { position: '区域经理' } }
