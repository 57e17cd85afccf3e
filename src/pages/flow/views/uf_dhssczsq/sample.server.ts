import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '订货会结束后尚有事项待处理，请审批。' } }
