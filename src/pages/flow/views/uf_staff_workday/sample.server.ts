import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '调色中心周末需有人值守，下月起改为周二至周六上班' } }
