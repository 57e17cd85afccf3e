import { attachments } from '@gateway/make/attachments'
import type { Sample } from '@gateway/sample'
import { yesNoLists } from '../../../../flow/definition/fields'

const { yes, no } = yesNoLists.staff
const [consent, dissent] = ['林浩:同意', '韩雪梅:住宿标准应按城市分档']

export const sample: Sample = {
  main: {
    zdmc: '差旅费管理制度',
    xbsm: '调整住宿和市内交通的标准，报销期限缩短为十个工作日。',
    reason: '现行标准已三年未调整',
    iszxg: no,
    fjxgh: '',
    opinion: consent,
    opinionall: `${consent}&#10;`,
    xghqr: no,
    xghqyj: '',
    zdhqyjhf: '',
  },
  layouts: {
    '8a8ad0455eff9eb3015f135153195505': {
      main: {
        iszxg: yes,
        fjxgh: attachments[1]!.id,
        opinion: dissent,
        opinionall: `${consent}&#10; ${dissent}&#10;`,
        xghqr: yes,
        xghqyj: `${dissent}&#10;`,
        zdhqyjhf: '已采纳，住宿标准改为三档。',
      },
    },
  },
}
