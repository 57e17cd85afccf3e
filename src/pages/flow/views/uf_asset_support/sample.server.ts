import type { Sample } from '@gateway/sample'

export const sample: Sample = { main: { assetname: '卧式砂磨机', reason: '机械密封渗漏，需要更换' } }
