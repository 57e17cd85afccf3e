import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '人才公寓一体板排版深化', reason: '甲方已提供立面图，申请排版深化并出具下料清单。' } }
