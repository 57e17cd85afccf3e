import { defineForm, field } from '@/flow'

/** Updates how far a project has come. */
export default defineForm('uf_project_progress', {
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  applyno: field.text('申请单号'),
  projectname: field.record('项目名称', '8a8acee279cdacae0179d5150c2e2b77'),
  projectno: field.text('项目编号'),
  applydept: field.department('申请部门'),
  applydeptsub: field.department('申请部门二级'),
  beforeprogress: field.number('上次项目进度'),
  afterprogress: field.number('下次项目进度'),
}).workflow('8a8acee275d033a00175d4d35c41357c', '工程项目进度维护流程', {
  '8a8acee275ba9b530175bb6f5f2a27c4': {},
  '8a8acee275ba9b530175bb705ca127ce': {},
})
