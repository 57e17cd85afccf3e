import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** A member of a new customer's team for decorative paint leaves. */
export default defineForm('uf_custteam_lz', {
  glbm: field.text('离职管理编码'),
  sqr: field.person('申请人'),
  sqbm: field.department('申请部门'),
  sqrq: field.date('申请日期'),
  qyjl: field.person('区域经理'),
  sq: field.department('省区'),
  sdept: field.department('分处室'),
  dq: field.department('大区'),
  khmc: field.record('客户名称', pickers.customerName),
  khbh: field.text('客户编号'),
  lzry: field.record('离职人员', '8a8ad09967aa5eb401684ef8fc0d45db'),
  lzyy: field.longText('离职原因'),
  lzmt: field.longText('离职面谈'),
}).workflow('8a8ad09967aa5eb401684f3fe832497a', '装修漆新客户团队人员离职管理', {
  '*': { hide: ['dq'] },
  '8a8ad09967aa5eb401684f4cd42d4990': {},
  '8a8ad09967aa5eb401684f50a64449db': {},
})
