import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** Asks finance to adjust vouchers of a company, or to open its closed period again. */
export default defineForm('uf_pztzfgz', {
  title: field.text('标题'),
  flowno: field.text('申请单号'),
  comcode: field.select('公司代码', lists.companies),
  company: field.text('公司名称'),
  appdate: field.date('申请日期'),
  applier: field.person('申请人'),
  appdept: field.department('申请部门'),
  appdept2: field.department('二级部门'),
  remark: field.richText('内容及说明'),
  fujian: field.files('附件'),
}).workflow('8a8acee2728e105c01728f8291c8166f', '凭证调整/反关账申请', {
  '8a8acee2728e105c01728f81095b1645': {},
  '8a8acee2728e105c01728f81ab5c1664': {},
})
