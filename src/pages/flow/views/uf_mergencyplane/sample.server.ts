import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    planname: '溶剂泄漏专项应急预案',
    content: '切断泄漏源，疏散人员，用吸附棉围堵，废液交有资质的单位处置。',
    reason: '罐区扩建后修订预案',
  },
}
