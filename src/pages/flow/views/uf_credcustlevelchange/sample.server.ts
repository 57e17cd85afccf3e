import type { Sample } from '@gateway/sample'
import { codesOf, division, ningbo } from '../shared/customerAccounts.server'

export const sample: Sample = {
  main: {
    distrcode: ningbo.finance,
    distrname: ningbo.id,
    distrdept: division,
    currentcustsxdj: 'level-b',
    applycustsxdj: 'level-a',
    applyreason: '连续两年完成销售任务且无逾期记录，申请上调赊销等级。',
  },
  choices: {
    distrcode: codesOf('finance', ningbo),
    distrname: { [ningbo.id]: ningbo.name },
    applycustsxdj: { 'level-a': 'A级', 'level-b': 'B级', 'level-c': 'C级' },
  },
}
