import { defineForm, field } from '@/flow'

/** Postpones a project's final acceptance. */
export default defineForm('uf_jgyq', {
  sqr: field.person('申请人'),
  dept: field.department('申请部门'),
  region: field.department('所属区域'),
  flowno: field.text('申请编号'),
  applydate: field.date('申请日期'),
  projectname: field.record('项目名称', '8a8ad0455dd4cb45015df3046d5728cd'),
  projectno: field.text('项目编号'),
  updatetype: field.select('修改类型', '8a8acee26ec9a67d016ec9b115350060'),
  yqcs: field.text('延期次数'),
  delaytime: field.date('延期日期'),
  reason: field.longText('延期原因'),
  updatetime: field.dateTime('更新时间'),
}).workflow('8a8acee26dce1328016dd90791640b3c', '竣工验收延期申请', {
  '*': { hide: ['region', 'updatetime'] },
  '8a8acee26dce1328016dd90584390b1c': {},
  '8a8acee26dce1328016dd903ab700afd': {},
})
