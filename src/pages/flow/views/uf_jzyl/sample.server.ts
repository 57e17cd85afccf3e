import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '与家装公司联合举办业主课堂，为门店引流。' } }
