import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '经销商在下辖乡镇发展了一家分销商' } }
