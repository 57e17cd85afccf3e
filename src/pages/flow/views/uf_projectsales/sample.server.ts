import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '项目进入供货阶段，申请确认销售额' } }
