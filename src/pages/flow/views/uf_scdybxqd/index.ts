import { defineForm, field, showWhen } from '@/flow'

/** The one suggestion after which somebody says whether the study is carried out. */
const toBeConfirmed = '8a8acee27f53b720017fcf1247ee0bde'
const showExecution = showWhen('sfkzx', toBeConfirmed, 'sftybzx')

/** A department asks for a market study, and market research answers with its suggestion. */
export default defineForm('uf_scdybxqd', {
  xmmc: field.text('项目名称'),
  sqbh: field.text('编号'),
  sqsj: field.text('申请时间'),
  sqr: field.person('申请人'),
  sqbm: field.department('申请部门'),
  ejbm: field.department('二级部门'),
  sqrdh: field.text('申请人电话'),
  sqryx: field.text('申请人邮箱'),
  xmlb: field.select('项目类别', '8a8acee27f6289af017f68a092592f62'),
  dybj: field.richText('调研背景'),
  dymd: field.longText('调研目的'),
  dydx: field.longText('调研对象'),
  dxfw: field.longText('调研范围'),
  xqbz: field.longText('备注'),
  xqdyqd: field.files('附件'),
  sfkzx: field.select('市场调研部建议', '8a8acee27f53b720017fcf11e48a0bdc'),
  sftybzx: field.yesNo('是否需要执行', 'staff'),
}).workflow('8a8acee27f6289af017f68b2f4b73089', '市场调研部需求单', {
  '8a8acee27f6289af017f6c9cc07a51f5': { hide: ['sfkzx', 'sftybzx'] },
  // Market research gives its suggestion.
  '8a8acee27f6289af017f68b046253030': { hide: ['sftybzx'], edit: ['sfkzx!'] },
  '8a8acee27f6289af017f68b0e7173041': { hide: ['sftybzx'] },
  '8a8acee27f53b720017fb03f12917f6e': { hide: ['sftybzx'] },
  '8a8acee27f6289af017f6c6b160c4ad1': { doAfterGetData: showExecution },
  // The department that asked confirms.
  '8a8acee27f53b720017fb04fe3cd009f': { label: { sftybzx: '需求部门确认是否需要执行' }, doAfterGetData: showExecution },
})
