import { defineForm, field } from '@/flow'
import { sealApplicant, sealTypes, sealUse } from '../shared/sealUse'

/** Asks for a seal on papers for authorities and associations. */
export default defineForm('uf_wailianyy', {
  ...sealApplicant,
  newsignettype: field.record('印章类别（新）', sealTypes),
  ...sealUse,
  sigitem: field.select('用印项目', '8a8ad02050875ec301508943bd0526fc'),
  flow: field.request('相关流程'),
  qtspr: field.people('其他审批人'),
  sigdocument: field.richText('用印文件内容摘要'),
  fujianwatermark: field.files('含水印用印文件电子版'),
}).workflow('8a8ad02050875ec301508e1a92607e4d', '外联用印申请流程', {
  '8a8acee271294e6d01712bacbe872906': { edit: ['yyfs', 'sigitem', 'qtspr'] },
  '8a8acee26f35b9e5016f3c649d103b55': {},
  '8a8ad02050875ec301508e0dddb17907': {},
  '8a8ad02050875ec301508e0dddb17914': {},
  '8a8ad02050875ec301508e0dde2e7921': {},
})
