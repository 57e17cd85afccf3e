import { defineForm, field } from '@/flow'

/** Turns a supplier into a potential supplier. */
export default defineForm('uf_supp_turnqz', {
  suppname: field.record('供应商名称', '8a8ad0a03dcabf6e013dcd8799eb051f'),
  gylist: field.longText('供应明细'),
  zzlist: field.longText('制造明细'),
  remark: field.longText('转潜在说明'),
  bookman: field.person('登记人'),
  bookdept: field.department('登记部门'),
  bookdate: field.date('登记日期'),
  status: field.select('供应商状态', '8a8ad0a03a8d44b1013a90f0ca1562d6'),
}).workflow('8a8ad0a03b68e13f013b692d709c01b2', '转潜在供应商', {
  '8a8ad0a03b68e13f013b692b6fea01a8': { hide: ['bookman', 'bookdept', 'bookdate', 'status'] },
})
