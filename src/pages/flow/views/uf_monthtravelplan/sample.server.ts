import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { reason: '上旬走访苏南经销商，下旬跟进杭州两个外墙项目' } }
