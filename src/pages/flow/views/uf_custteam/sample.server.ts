import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { member: '林志远、何春梅', position: '业务员', reason: '客户新增两名业务员，申请登记为团队成员' } }
