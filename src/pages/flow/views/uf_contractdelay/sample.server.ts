import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { delaydate: inDays(90), reason: '工期顺延，申请延长合同有效期' },
  words: { 合同名称: ['滨江花园外墙涂料供货合同'] },
}
