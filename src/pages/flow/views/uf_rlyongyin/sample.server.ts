import type { Sample } from '@gateway/sample'
import { sealCategories, seals, takenOut } from '../shared/sealUse.server'

export const sample: Sample = {
  main: { signettitle: '员工在职及收入证明用印', sigdocument: '<p>员工办理住房贷款，需开具在职及收入证明。</p>', signumber: 2, yyfs: 2 },
  choices: {
    newsignettype: seals,
    sigcategory: sealCategories,
    istake: takenOut,
    sigitem: { 'seal-employment': '在职证明', 'seal-income': '收入证明', 'seal-leaving': '离职证明' },
  },
}
