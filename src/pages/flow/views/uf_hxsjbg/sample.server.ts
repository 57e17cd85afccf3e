import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    xmmc: '成都工厂存货管理审计',
    neirong: '抽盘原料及成品共120项，账实不符6项，已提出3条整改建议。',
    reason: '现场审计已结束，报告提请签批',
  },
}
