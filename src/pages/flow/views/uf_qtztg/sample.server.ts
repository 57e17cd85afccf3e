import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '在重点小区推广墙面翻新服务，含样板间和线上投放。' } }
