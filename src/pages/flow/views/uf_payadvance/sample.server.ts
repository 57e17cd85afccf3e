import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { suppno: '100305', rate: 0.5, begindate: inDays(-60), enddate: inDays(120), updatetime: inDays(-2) },
}
