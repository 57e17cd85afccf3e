import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { turninfo: '<p>采购部部长试用期即将届满，现就其转正征求您的意见。</p>', reason: '任职以来树脂采购成本下降明显，团队稳定' },
  choices: { consulttype: { 'consulted-for': '同意转正', 'consulted-against': '不同意转正' } },
}
