import type { Sample } from '@gateway/sample'
import { seals } from '../shared/sealUse.server'

export const sample: Sample = {
  main: { signettitle: '银行询证函用印', sigdocument: '<p>年度审计所需的银行询证函。</p>', yyfs: 3, reason: '配合年度审计' },
  choices: { newsignettype: seals },
}
