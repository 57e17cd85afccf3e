import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  forLookups: ['updatetime'],
  main: { suppno: '100305', rate: 0.5, begindate: inDays(-60), enddate: inDays(120), updatetime: inDays(-2) },
  words: { 事由: ['供应商希望提前回款，同意按约定月利率贴息。'] },
}
