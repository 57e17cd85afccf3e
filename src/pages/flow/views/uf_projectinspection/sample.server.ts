import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '例行巡检保温层粘贴及锚固质量' } }
