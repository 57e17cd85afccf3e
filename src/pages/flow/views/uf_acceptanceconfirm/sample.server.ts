import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '外墙工程已通过甲方及监理验收' } }
