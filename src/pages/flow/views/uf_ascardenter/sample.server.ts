import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '新购砂磨机验收完毕，录入资产卡片' } }
