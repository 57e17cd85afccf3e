import type { Sample } from '@gateway/sample'
import { practicename } from '../shared/improvement.server'

export const sample: Sample = {
  main: { practicename, rewardamount: 3000, rewardnote: '二等奖，由团队成员均分', isagree: '', appresults: '' },
  choices: {
    associatedprocess: { solvent: `最佳实践申请：${practicename}` },
  },
}
