import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '施工前核对外立面图纸' } }
