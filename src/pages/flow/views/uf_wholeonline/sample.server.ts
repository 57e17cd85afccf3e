import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '新系列的资料和价格已备齐，申请在各渠道同时上线。' } }
