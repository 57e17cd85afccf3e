import { defineForm, field } from '@/flow'

/** Hands a prospective customer over to a colleague. */
export default defineForm('uf_custjj', {
  appno: field.text('申请单号'),
  appdate: field.date('申请日期'),
  applier: field.person('申请人'),
  appdept: field.department('申请部门'),
  style: field.select('交接类型', '8a8acee27f01f17a017f069418b72b26'),
  custname2: field.text('交接客户名称'),
  state: field.select('客户状态', '8a8ad0a039765e1401397b6c9d8509b3'),
  yapplier: field.person('原客户创建人'),
  hrstatus: field.select('人事状态', '402881ea0b1c751a010b1ccf7dbe0002'),
  ydept: field.department('原客户创建人部门'),
  sqyy: field.longText('申请原因'),
  fj: field.files('附件'),
}).workflow('8a8acee27f01f17a017f0696820e2bd2', '意向客户交接流程', { '8a8acee27f01f17a017f06a1d9c62ddb': {} })
