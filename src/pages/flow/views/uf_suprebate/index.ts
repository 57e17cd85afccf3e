import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** Registers a rebate that a supplier grants. */
export default defineForm('uf_suprebate', {
  ekorg: field.text('采购组织'),
  compcode: field.select('公司代码', lists.companies),
  title: field.text('标题'),
  flowno: field.text('单号'),
  registdate: field.date('登记日期'),
  register: field.people('登记人'),
  dept: field.department('部门'),
  suppno: field.text('供应商编号'),
  suppname: field.record('供应商名称', '8a8ad0a03a9672d4013a96bc2e21206c'),
  rebatelimt: field.text('返利条件'),
  rebatemoney: field.money('返利金额'),
  begindate: field.date('返利开始日'),
  enddate: field.date('返利结束日'),
  attch: field.files('附件'),
  remark: field.longText('备注'),
  supp: field.people('供应商账号'),
}).workflow('8a8ad0945548e36a0155c41d0b7c1840', '供应商返利登记', {
  '8a8ad0945548e36a0155c41c89f81832': {},
  '8a8ad0945548e36a0155c41c389c1824': { hide: ['remark'] },
})
