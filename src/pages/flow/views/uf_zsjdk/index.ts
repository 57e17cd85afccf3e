import { defineForm, field } from '@/flow'

/** A progress payment for a project that the decoration company runs itself. */
export default defineForm('uf_zsjdk', {
  applier: field.person('申请人'),
  appdate: field.date('申请日期'),
  appdept: field.department('申请部门'),
  appno: field.text('申请编号'),
  bigregion: field.department('大区'),
  region: field.department('省区'),
  branch: field.department('分部'),
  title: field.text('标题'),
  shuom: field.richText('申请说明'),
  fabp: field.record('关联项目预算（方案报批）', '8a8ad0de670634db016710511caa1bf0'),
  fj: field.files('项目保险(上传)'),
}).workflow('8a8acee272c227a30172c4f48bb41b08', '装饰公司自营项目进度款审批流程', {
  '8a8acee272c227a30172c4f395011a8e': {},
  '8a8acee272c227a30172c4f269a91a26': {},
})
