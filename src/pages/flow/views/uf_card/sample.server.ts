import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '员工卡消磁，无法打卡，申请补办' } }
