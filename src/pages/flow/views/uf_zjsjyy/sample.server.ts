import { inDays, type Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

const { yes } = yesNoLists.staff
const unconfirmed = { sfjs3: '', qzyj3: '' }

export const sample: Sample = {
  main: {
    zjsjty: '贵厂灌装线的快速换桶做法效果明显，建议整理后申报最佳实践',
    fkrq: inDays(7),
    sfjs: yes,
    qzyj: '同意，本月内整理申报',
    sfjs3: yes,
    qzyj3: '收到，届时协助评分',
  },
  layouts: {
    '8a8acee279406e71017940c4d9f22777': { main: { sfjs: '', qzyj: '', ...unconfirmed } },
    '8a8acee279406e71017940c521e927b0': { main: unconfirmed },
  },
}
