import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '月底前完成新版色卡的校色和印制' } }
