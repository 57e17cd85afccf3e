import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '重点项目申请总部协助跟进' } }
