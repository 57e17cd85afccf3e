import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '原经营者退出，由合伙人接手经营' } }
