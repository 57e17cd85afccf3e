import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '周年庆团购会已举办，现场成交 86 单，申请核销。' } }
