import type { Sample } from '@gateway/sample'
import { practicename } from '../shared/improvement.server'

export const sample: Sample = {
  main: { practicename, rewardamount: 3000, rewardnote: '二等奖，由团队成员均分', isagree: '', appresults: '' },
  choices: {
    associatedprocess: { solvent: `最佳实践申请：${practicename}` },
    rewardtype: { '8a8acee272502fbb017250578d31193f': '实践入库奖', '8a8acee2725f1d620172630dfd8c54d4': '工厂推广奖', other: '其他奖励' },
  },
}
