import { defineForm, field } from '@/flow'
import { sealApplicant, sealTypes, sealUse } from '../shared/sealUse'

/** Asks for a seal on papers of the personnel department. */
export default defineForm('uf_rlyongyin', {
  ...sealApplicant,
  newsignettype: field.record('印章类别', sealTypes),
  istake: field.select('印章是否外带', '8a8acee26ecec0ac016ecffadd6f0de8'),
  operator: field.person('用印执行人'),
  ...sealUse,
  sigitem: field.select('用印项目', '8a8ad02050875ec30150894023a2267b'),
  flow: field.request('相关流程'),
  sigdocument: field.richText('用印文件内容摘要'),
  fujian: field.files('用印文件电子版'),
  fujianwatermark: field.files('用印文件电子版'),
}).workflow('8a8ad02050875ec301508951e3362cd2', '人力用印审批流程', {
  '8a8acee2708090990170809d3fdf01c5': { edit: ['fujianwatermark'] },
  '8a8acee271294e6d01712b744d3727ee': { hide: ['istake', 'operator'], edit: ['yyfs', 'sigitem', 'fujianwatermark'] },
  '8a8acee26f35b9e5016f3c6112f13af5': {},
  '8a8acee2708090990170809bcaa301a7': {},
  '8a8ad02050875ec30150893f35e6264b': {},
  '8a8ad02050875ec30150893f35f62658': {},
})
