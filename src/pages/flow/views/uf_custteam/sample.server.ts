import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户新增两名业务员，申请登记为团队成员' } }
