import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { projectname: '提高真石漆批次颜色一致性', reason: '批次色差占真石漆投诉的四成，申请立项改善' } }
