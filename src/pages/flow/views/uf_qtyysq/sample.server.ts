import type { Sample } from '@gateway/sample'
import { seals } from '../shared/sealUse.server'

export const sample: Sample = {
  main: { signettitle: '厂区宽带变更申请用印', sigdocument: '<p>向运营商提交的专线扩容申请表。</p>', yyfs: 2, reason: '办理专线扩容' },
  choices: { newsignettype: seals },
}
