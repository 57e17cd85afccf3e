import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '新项目首次备案' } }
