import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '外墙涂装劳务分包给专业班组' } }
