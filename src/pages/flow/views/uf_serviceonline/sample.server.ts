import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { title: '业主在线预约墙面检测', reason: '业主反映卫生间外墙返潮，预约上门检测。' } }
