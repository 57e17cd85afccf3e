import { defineForm, field } from '@/flow'

const factories = '8a8adb383c42f06a013c43094adc0002'

/** Changes the factory that a price comparison for several materials names. */
export default defineForm('uf_stock_change_rates', {
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  reqdate: field.date('申请日期'),
  reqrates: field.record('相关比价单', '8a8ad09d3e181822013e26809e297b36'),
  orfactoryid: field.record('原工厂', factories),
  orfactory: field.text('原工厂描述'),
  newfactoryid: field.record('工厂', factories),
  newfactory: field.text('新工厂描述'),
  reqmark: field.longText('备注'),
}).workflow('8a8ad09d3e181822013e268dc8607b76', '比价单(多物料)工厂修改申请', { '8a8ad09d3e181822013e26917d0e7bf1': {} })
