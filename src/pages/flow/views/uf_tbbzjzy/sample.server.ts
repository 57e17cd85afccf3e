import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '原项目未中标，保证金转入下一个项目' } }
