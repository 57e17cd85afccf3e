import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '错发货品投诉处罚', reason: '仓库错发色号导致客户停工一天，按规定对责任人予以处罚。' } }
