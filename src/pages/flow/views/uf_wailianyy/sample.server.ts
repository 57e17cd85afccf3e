import type { Sample } from '@gateway/sample'
import { sealCategories, seals } from '../shared/sealUse.server'

export const sample: Sample = {
  main: { signettitle: '绿色工厂申报材料用印', sigdocument: '<p>向市工信局报送绿色工厂申报书及真实性承诺书。</p>', signumber: 2, yyfs: 2 },
  choices: {
    newsignettype: seals,
    sigcategory: sealCategories,
    sigitem: { 'seal-application': '政府项目申报', 'seal-association': '行业协会函件' },
  },
}
