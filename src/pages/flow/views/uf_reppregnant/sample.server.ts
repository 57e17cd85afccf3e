import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '已怀孕十二周，申请调离接触溶剂的岗位' } }
