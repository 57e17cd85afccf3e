import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '家事提前办完，已返岗，申请销假一天' } }
