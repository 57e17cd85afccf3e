import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '申请办理本部门的临时事项' } }
