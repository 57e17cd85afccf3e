import { defineForm, field } from '@/flow'

/** An application to search for a trademark or to register one. */
export default defineForm('uf_sbjssq', {
  sqr: field.person('申请人'),
  sqbm: field.department('申请部门'),
  sqrq: field.date('申请日期'),
  sqdh: field.text('申请单号'),
  sbmc: field.text('商标名称'),
  sbsqlx: field.select('商标申请类型', '8a8ad094581fd5b40158d8240a013b89'),
  bz: field.longText('备注说明'),
  gllc: field.request('关联流程'),
  fujian: field.files('附件'),
}).workflow('8a8ad02058e3833f01590107c7cb644f', '商标检索/注册申请流程', {
  '8a8ad094581fd5b40158d837253d3baa': {},
  '8a8ad094581fd5b40158d837a4023bb6': {},
})
