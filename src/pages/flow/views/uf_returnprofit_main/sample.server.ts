import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '客户完成上季度销售任务，按合同申请返利。' } }
