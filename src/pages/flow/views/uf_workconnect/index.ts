import { defineForm, field } from '@/flow'
import { related } from '../shared/documents'

/** A department asks colleagues for their help or their answer. */
export default defineForm('uf_workconnect', {
  title: field.text('标题'),
  reqdept: field.department('申请部门'),
  flowno: field.text('编号'),
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  handleman: field.people('相关联络人'),
  spfs: field.select('联络人审批方式', '8a8ad0de5fbdff78015fe7c59e536ac7'),
  letknow: field.people('知会'),
  content: field.longText('联系内容'),
  replytime: field.date('敬请回复时间'),
  addition: related.files,
  docment: related.documents,
  customers: related.customers,
  project: related.project,
  flow: related.requests,
  orgid: field.centre('单位'),
  higherlevel: field.text('上级安全级别'),
}).workflow('40288098276fc21201276fd33cd8004b', '工作联络单', {
  '40288098276fc21201276fd1d3f20032': { hide: ['orgid', 'higherlevel'] },
})
