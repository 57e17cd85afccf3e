import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { rewardamount: 3000, reason: '清洗溶剂回用的做法已入库，申报奖励' },
  choices: {
    rewardtype: { '8a8acee272502fbb017250578d31193f': '实践入库奖', '8a8acee2725f1d620172630dfd8c54d4': '工厂推广奖', other: '其他奖励' },
  },
}
