import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { beforeprogress: 40, afterprogress: 65 } }
