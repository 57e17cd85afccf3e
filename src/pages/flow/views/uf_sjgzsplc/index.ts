import { defineForm, field } from '@/flow'

/** A piece of the auditors' work, put to the leaders for approval. */
export default defineForm('uf_sjgzsplc', {
  biaoti: field.text('标题'),
  reqdate: field.date('申请时间'),
  reqman: field.person('申请人'),
  stations: field.text('岗位名称'),
  reqdept: field.department('所属部门'),
  sjsplx: field.select('审计审批类型', '8a8ad0c35da0a970015dca0bdffe67ab'),
  hqr: field.people('会签人'),
  zxld: field.people('会签中心领导'),
  neirong: field.richText('内容及说明'),
  fujian: field.files('附件'),
  xglc: field.request('相关流程'),
}).workflow('8a8ad0c35da0a970015dcb1a3f5836b3', '审计工作审批流程', {
  '8a8ad0455d454ca8015dd023590c7376': { edit: ['zxld'] },
  '8a8ad0455d454ca8015dd023a9cc73e4': {},
})
