import { defineForm, field, type Key, type Layout } from '@/flow'
import { sealApplicant, sealTypes, sealUse } from '../shared/sealUse'

const fields = {
  ...sealApplicant,
  nesignettype: field.records('印章类别新', sealTypes),
  istake: field.select('是否外带', '8a8acee26ecec0ac016ecffadd6f0de8'),
  operator: field.person('用印执行人'),
  isauth: field.text('是否已授权'),
  authcode: field.text('授权码', { hint: '用印详情请至PC端查看!' }),
  reqsecdept: field.department('二级部门'),
  signumber: field.integer('用印份数'),
  flowno: sealUse.flowno,
  yyfs: sealUse.yyfs,
  yytjsj: field.dateTime('用印提交时间'),
  sigcategory: sealUse.sigcategory,
  sigitem: field.select('用印项目', '8a8ad0205054ec7701505ac1afd55cfa'),
  flow: field.request('相关流程'),
  sigdocument: field.richText('内容摘要'),
  fujianwatermark: field.files('含水印用印文件电子版'),
  fujian: field.files('文件电子版'),
}
type Node = Layout<typeof fields>
type Keys = Key<typeof fields>[]

/** What only whoever applies the seal is shown. */
const forSealing: Keys = ['istake', 'isauth', 'authcode', 'fujian']
const legal: Keys = [...forSealing, 'operator', 'reqsecdept']
const stamped: Node = { defaults: { yytjsj: 'currentDateTime' } }

const reading: Node = { hide: [...forSealing, 'yytjsj'], label: { nesignettype: '印章类别', sigdocument: '用印文件内容摘要' } }

/** The node that settles which seals are used. */
const choosingSeals: Node = {
  show: [
    'signettitle',
    'reqdate',
    'reqman',
    'reqdept',
    'reqsecdept',
    'nesignettype',
    'signumber',
    'flowno',
    'yyfs',
    'sigcategory',
    'sigitem',
    'flow',
    'sigdocument',
    'fujianwatermark',
  ],
  label: { ...reading.label, signumber: '用章次数', fujianwatermark: '用印文件电子版' },
}

/** Asks for the company's seals on papers for customers, courts and the authorities for safety and environment. */
export default defineForm('uf_signetapply', fields)
  .workflow('8a8ad0995f138058015f292994cb7a39', '法律文书用印申请流程', {
    '8a8ad0205054ec7701505efbd7733703': reading,
    '8a8ad0995f138058015f292c29c57a8a': { hide: legal },
    '8a8ad0995f138058015f292b2f267a57': { ...stamped, hide: [...legal, 'sigitem'] },
    '8a8acee271294e6d01712bbacc5729bb': { hide: [...legal, 'sigitem', 'yytjsj'], edit: ['yyfs'] },
    '8a8acee270818f14017082197d010284': { ...stamped, hide: ['reqsecdept', 'sigitem', 'fujianwatermark'] },
  })
  .workflow('8a8ad0205054ec77015063db1cb80707', '客户用印申请流程', {
    '8a8acee271294e6d01712b6edd3e27ab': { ...choosingSeals, edit: ['nesignettype', 'sigitem'] },
  })
  .workflow('8a8ad0995f138058015f2940f05d7d9a', '环保安全用印申请流程', {
    '8a8acee271294e6d01712bb71b372988': { ...choosingSeals, hide: ['sigitem'], edit: ['nesignettype', 'yyfs'] },
  })
  .workflow('8a8ad0995f138058015f2909bd9676c9', '用印申请流程')
  .layouts({
    '8a8acee26f35b9e5016f3c48e14137be': reading,
    '8a8acee26f35b9e5016f3c4a111c3816': reading,
    '8a8acee270818f14017081de037b0144': reading,
    '8a8acee270818f14017081deb56a0170': reading,
    '8a8acee270818f140170821a2a9402b2': reading,
    '8a8acee270818f14017082561cec0489': reading,
    '8a8acee270818f14017082580bc904b8': reading,
    '8a8acee270818f14017082755bee05e8': reading,
    '8a8acee270818f1401708275eee70618': reading,
    '8a8acee271294e6d01712bb249cd2939': reading,
    '8a8ad0205054ec7701505efb8be331d2': reading,
    '8a8ad0995f138058015f29040e0475bc': reading,
    '8a8ad0995f138058015f290455ac75c9': reading,
    '8a8ad0995f138058015f2941b7687dbb': reading,
    '8a8ad0995f138058015f29422d657dce': reading,
    '8a8ad0995f138058015f294293927ddb': reading,
  })
