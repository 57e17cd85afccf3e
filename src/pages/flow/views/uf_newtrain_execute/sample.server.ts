import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { trainname: '电脑调色系统操作培训', reason: '培训已完成，32人参加，全部通过考试' } }
