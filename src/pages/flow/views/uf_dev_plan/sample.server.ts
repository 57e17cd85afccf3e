import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '明年在三个空白县城各发展一家经销商' } }
