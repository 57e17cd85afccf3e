import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '推荐华东大区季度经销商会议参加评选' } }
