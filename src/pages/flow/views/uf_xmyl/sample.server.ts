import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '项目二期明年开工，申请预留' } }
