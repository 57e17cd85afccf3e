import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { amount: 6800, reason: '到货后发现部分产品结皮，经品管确认属质量问题' } }
