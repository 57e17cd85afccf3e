import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '甲方要求投标前先做样板房' } }
