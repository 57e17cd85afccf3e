import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { days: 60, reason: '客户中标年度集采，申请按合同约定调整账期' } }
