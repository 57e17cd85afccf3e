import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** Wages that were held back and are now to be paid. */
export default defineForm('uf_replacewage', {
  company: field.select('所属公司', lists.companies),
  title: field.text('标题'),
  creater: field.person('登记人'),
  createdept: field.department('登记部门'),
  staffname: field.person('补发人'),
  staffno: field.text('员工号'),
  createdate: field.date('登记日期'),
  belongm: field.date('所属月份'),
  dept: field.department('所属部门'),
  dept2: field.department('二级部门'),
  salarytpye: field.select('工资分类', '8a8ad0de60b0262b01611cd495d30208'),
  amount: field.money('金额'),
  remark: field.longText('暂放原因'),
}).workflow('8a8ad0de60b0262b01611ceeca671b68', '补发工资登记流程', {
  '8a8ad0de60b0262b01611cee09f71ab0': {},
  '8a8ad0de60b0262b01611cf1b4ee1e8d': { edit: ['belongm'] },
})
