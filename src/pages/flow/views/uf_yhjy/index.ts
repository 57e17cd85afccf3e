import { defineForm, field } from '@/flow'

/** A suggestion to improve a workflow. */
export default defineForm('uf_yhjy', {
  flowno: field.text('申请单号'),
  gsmk: field.checks('归属模块', '8a8acee2781c9b0501781eb6e6852fbd'),
  applier: field.person('申请人'),
  appdate: field.date('申请日期'),
  dept: field.department('申请部门'),
  bigregion: field.department('大区'),
  region: field.department('省区'),
  branch: field.department('分部'),
  yhname: field.text('吐槽事项或流程名称'),
  yhnr: field.richText('具体内容表述、建议如何改进'),
  uf_yhjy_sub: field.table('需优化流程建议表-子表', { fzr: field.person('归属职能组负责人') }),
}).workflow('8a8acee278555c55017858c88fe77f9c', '需优化流程建议表', {
  // Names the modules, and who answers for each.
  '8a8acee278555c55017858af214a770e': { edit: ['gsmk!', 'uf_yhjy_sub', 'uf_yhjy_sub.fzr!'] },
  '8a8acee278555c55017858b7c32d79d4': {},
  '8a8acee278555c55017858bce20a7c00': {},
  '8a8acee278555c55017858bdd4a27c4a': {},
  '8a8acee278555c55017858d11546037c': {},
})
