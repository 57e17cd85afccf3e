import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '在建材市场新增一家胶黏剂零售网点' } }
