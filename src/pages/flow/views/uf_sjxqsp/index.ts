import { defineForm, field } from '@/flow'

const classification = ['xqlx', 'gjr'] as const

/** What a business department asks of the auditors: classified, then followed up. */
export default defineForm('uf_sjxqsp', {
  flowno: field.text('编号'),
  biaoti: field.text('标题'),
  reqdate: field.date('申请时间'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  secdept: field.department('二级部门'),
  sfhq: field.yesNo('是否会签', 'staff'),
  hqr: field.people('会签人'),
  jycs: field.select('审计建议跟进措施', '8a8acee275abd1630175b02da4313a23'),
  sfcl: field.yesNo('是否处理', 'staff'),
  xqlx: field.select('需求类型', '8a8acee275b050f70175b0c34aa21f68'),
  gjr: field.person('跟进人'),
  neirong: field.richText('内容及说明'),
  fujian: field.files('附件'),
  xglc: field.request('相关流程'),
}).workflow('8a8acee275abd1630175b038d1923ebf', '业务部门审计需求审批', {
  '8a8acee275b050f70175b0ac8dc915a3': { hide: ['jycs', 'sfcl', ...classification] },
  // Classification.
  '8a8acee275b050f70175b0ad1c1615e5': { edit: ['xqlx!', 'gjr!'] },
  // Follow-up.
  '8a8acee275b050f70175b0ad67e715f6': { hide: classification, edit: ['jycs!', 'sfcl!'] },
  '8a8acee275b050f70175b0adcb3d1615': { hide: classification },
  '8a8acee276ab1ffa0176ae36475448f1': {},
})
