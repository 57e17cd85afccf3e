import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户经营稳定，申请开通供应链金融业务' } }
