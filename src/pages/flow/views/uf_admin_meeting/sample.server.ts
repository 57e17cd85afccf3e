import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { mname: '季度经销商会议', mbdate: inDays(7), medate: inDays(8), reason: '发布新品及下季度销售政策' },
}
