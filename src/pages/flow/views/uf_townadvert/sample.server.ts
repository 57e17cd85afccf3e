import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '在三个乡镇的主干道投放墙体广告。' } }
