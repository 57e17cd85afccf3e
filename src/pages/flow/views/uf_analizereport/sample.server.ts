import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '漆膜发花原因分析',
    samplename: '工地退回外墙面漆',
    conclusion: '色浆与基料相容性不足，建议调整润湿分散剂',
    reason: '工地反映深色墙面发花',
  },
}
