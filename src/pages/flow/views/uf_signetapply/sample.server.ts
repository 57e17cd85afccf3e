import type { Sample } from '@gateway/sample'
import { sealCategories, seals, takenOut } from '../shared/sealUse.server'

export const sample: Sample = {
  main: {
    signettitle: '滨江花园项目授权委托书用印',
    sigdocument: '<p>授权项目经理办理滨江花园二期外墙工程的结算事宜。</p>',
    signumber: 2,
    yyfs: 2,
    isauth: '是',
    authcode: 'SQ-204817',
  },
  choices: {
    nesignettype: seals,
    sigcategory: sealCategories,
    istake: takenOut,
    sigitem: { 'seal-mandate': '授权委托书', 'seal-dealer': '经销商证明', 'seal-pleading': '诉讼材料' },
  },
}
