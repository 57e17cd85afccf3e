import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    patentname: '一种耐沾污水性外墙涂料及其制备方法',
    inventor: '李文斌、沈思琪',
    summary: '以硅丙乳液复配纳米二氧化硅，提高漆膜的耐沾污性。',
    reason: '新配方上市前申请保护',
  },
}
