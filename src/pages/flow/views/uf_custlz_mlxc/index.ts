import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

const leaving = defineForm('uf_custlz_mlxc', {
  sqdh: field.text('申请单号'),
  sqr: field.person('申请人'),
  sqrq: field.date('申请日期'),
  ssqy: field.department('所属区域'),
  sqbm: field.department('申请部门'),
  khjl: field.record('客户经理', '8a8ad0f867d9b20c0167e8e781816b64'),
  khmc: field.record('客户名称', '8a8ad0a03a85e54c013a8692947c0afb'),
  khbh: field.text('客户编号'),
  xsjl: field.record('销售经理', pickers.staff),
  sq: field.department('省区'),
  khzt: field.select('客户经理', '8a8ad0f86025ecf601602a695b08551d'),
  lzrq: field.date('离职日期'),
  lzyy: field.longText('离职原因'),
})

/** A customer manager leaves. */
export default leaving.workflow('8a8ad0f867d9b20c0167e8f5621b6b8e', '客户经理离职流程', {
  '8a8ad0f867d9b20c0167e8fa93856bca': {},
  '8a8ad0f867d9b20c0167e8fb6fa06be1': {},
  '8a8ad0f867d9b20c0167e8f92f6b6b92': {},
})
