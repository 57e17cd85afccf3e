import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '项目赶工集中要货，超出部分于下月底前回款' } }
