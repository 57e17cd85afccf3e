import { defineForm, field } from '@/flow'
import { lists, pickers } from '../shared/ids'

/** Hands a supplier over to another buyer. */
export default defineForm('uf_buyer_change', {
  companyname: field.select('公司名称', lists.companies),
  companycode: field.text('公司代码'),
  flowno: field.text('单号'),
  appman: field.person('申请人'),
  appdept: field.department('申请部门'),
  appdate: field.date('申请日期'),
  changeman: field.person('修改人'),
  changedate: field.date('修改日期'),
  oldbuyer: field.record('原采购员', pickers.staff),
  newbuyer: field.person('新采购员'),
  gysinfo: field.record('供应商信息', '8a8acee26c92bb34016ca96804b50879'),
  appreason: field.longText('申请原因'),
  status: field.select('流程状态', lists.requestStates),
}).workflow('8a8ad094426f7ba8014274a0d03d4cb5', '供应商信息采购员变更流程', {
  '8a8ad094426f7ba80142749329fa4c3a': { hide: ['changeman', 'changedate'] },
  '8a8ad094426f7ba80142749656c84c67': { defaults: { changeman: 'currentUser', changedate: 'currentDate' } },
})
